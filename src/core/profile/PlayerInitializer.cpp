/*
 * Gets the player's profile ready when the app starts, making and saving one if none could be
 * loaded.
 */
#include "core/profile/PlayerInitializer.h"

#include "engine/base/Log.h"
#include "engine/base/NumberText.h"

namespace core::profile {

std::shared_ptr<PlayerVo> DefaultPlayerVoFactory::Create() const {
  auto player = std::make_shared<PlayerVo>();
  // Gives four digits, 1000 to 9999, as Range excludes its upper bound.
  player->Name = "Player_" + engine::ToText(_random.Range(1000, 10000));
  player->LastMatchMode = engine::NameOf(EMatchMode::VersusAi);
  return player;
}

void PlayerInitializer::Initialize() {
  auto player = _playerService.GetPlayer();
  if (!player) {
    player = _playerVoFactory.Create();
    _playerSave.Save(player);
  }
  // Needs the profile in place: PlayerService throws here while it has none cached.
  _playerService.IncrementStartAppCount();
  _playerService.StorePlayer();
  engine::LogInfo("[PlayerInitializer] player: " + player->Name);
}

}  // namespace core::profile
