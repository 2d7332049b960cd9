#pragma once

#include "core/profile/IPlayerService.h"
#include "core/profile/IVoSave.h"
#include "core/services/IRandomProvider.h"
#include "engine/compose/Driven.h"

namespace core::profile {

// Makes the profile of a new player.
class DefaultPlayerVoFactory {
 public:
  explicit DefaultPlayerVoFactory(IRandomProvider& random) : _random(random) {}
  std::shared_ptr<PlayerVo> Create() const;

 private:
  IRandomProvider& _random;
};

// Loads the profile, or makes one, and counts the start.
class PlayerInitializer final : public engine::compose::IInitializable {
 public:
  PlayerInitializer(IPlayerService& playerService, IVoSave<PlayerVo>& playerSave,
                    const DefaultPlayerVoFactory& playerVoFactory)
      : _playerService(playerService), _playerSave(playerSave), _playerVoFactory(playerVoFactory) {}

  void Initialize() override;

 private:
  IPlayerService& _playerService;
  IVoSave<PlayerVo>& _playerSave;
  const DefaultPlayerVoFactory& _playerVoFactory;
};

}  // namespace core::profile
