/*
 * Keeps the profile in memory, changes it there and writes it out only when it is stored.
 * GetPlayer or Save must have supplied a profile first, since the rest goes through Player().
 */
#include "core/profile/PlayerService.h"

#include <algorithm>

#include "engine/base/Errors.h"
#include "engine/base/Maths.h"

namespace core::profile {

using engine::WrappingAdd;

PlayerVo& PlayerService::Player() const {
  if (!_cachedPlayerVo) throw engine::Error("[PlayerService] There is no player yet");
  return *_cachedPlayerVo;
}

EMatchMode PlayerService::LastMatchMode() const {
  const std::string& name = Player().LastMatchMode;
  const auto mode = engine::ParseEnum<EMatchMode>(name);
  // The mode is kept as text, so an empty or unknown name is found out only here.
  if (!mode) throw engine::ArgumentError("Requested value '" + name + "' was not found.");
  return *mode;
}

// One name for each of the first levels. All higher levels have the last one.
EExpLevelName PlayerService::ExpLevelName() const {
  const int level = Level(), last = static_cast<int>(EExpLevelName::Immortal);
  return static_cast<EExpLevelName>(level < last ? std::max(level - 1, 0) : last);
}

std::shared_ptr<PlayerVo> PlayerService::GetPlayer() {
  // As long as loading gives nothing, each call tries again.
  if (!_cachedPlayerVo) _cachedPlayerVo = _playerDao.Load();
  return _cachedPlayerVo;
}

int PlayerService::AddCoins(int addCoins, EResourceItemType, EResourceItemId) {
  // WrappingAdd stands in for a plain +, whose signed overflow is undefined. Item type and id
  // serve only those who watch the call.
  return Player().Coins = WrappingAdd(Coins(), addCoins);
}

int PlayerService::AddExperience(int addExperience, EResourceItemType, EResourceItemId) {
  return Player().Experience = WrappingAdd(Experience(), addExperience);
}

void PlayerService::AddCoinsAndExperience(int addCoins, int addExperience, EResourceItemType itemType,
                                          EResourceItemId itemId) {
  AddCoins(addCoins, itemType, itemId);
  AddExperience(addExperience, itemType, itemId);
}

void PlayerService::Save(std::shared_ptr<PlayerVo> vo) {
  // The cache must be set first, because StorePlayer writes what is cached.
  _cachedPlayerVo = std::move(vo);
  StorePlayer();
}

}  // namespace core::profile
