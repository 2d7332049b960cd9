/*
 * Supplies opponents with names drawn at random from a list that a DAO loads. Initialize fills
 * both the full list and the pool; draws take from the pool, which is refilled from the full list
 * once it is empty. A draw before Initialize gives an empty string.
 */
#pragma once

#include <optional>
#include <string>
#include <vector>

#include "core/services/IRandomProvider.h"
#include "engine/compose/Driven.h"
#include "engine/describe/Describe.h"

namespace core::profile {

struct NicknamesVo {
  std::vector<std::string> names;
};
DESCRIBE(NicknamesVo, names)

class INicknameDao {
 public:
  virtual ~INicknameDao() = default;
  // Without a value the service goes on with an empty list.
  virtual std::optional<NicknamesVo> Load() const = 0;
};

// The list that comes with the game.
class LocalStorageNicknameDao final : public INicknameDao {
 public:
  std::optional<NicknamesVo> Load() const override;
};

class INicknameService {
 public:
  virtual ~INicknameService() = default;
  virtual std::string GetRandomNickname() = 0;
};

// Names for the player's opponents. A name is repeated only after all others have been used.
class NicknameService final : public INicknameService,
                              public engine::compose::IInitializable,
                              public engine::compose::IDisposable {
 public:
  NicknameService(const INicknameDao& nicknameDao, IRandomProvider& random)
      : _nicknameDao(nicknameDao), _random(random) {}

  void Initialize() override;
  // Makes all names available again without reading the file a second time.
  void Dispose() override { _left = _all; }
  std::string GetRandomNickname() override;

 private:
  const INicknameDao& _nicknameDao;
  IRandomProvider& _random;
  std::vector<std::string> _all;
  std::vector<std::string> _left;
};

}  // namespace core::profile
