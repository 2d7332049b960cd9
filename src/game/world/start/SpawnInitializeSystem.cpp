/*
 * Starts the game for a new or a loaded world. A new one gets player, bag, equipment and camera,
 * while the bag's first items and the changes of health, hunger and thirst go out as action
 * requests. A loaded one has its bag settings and the player's name and coins refreshed. Either
 * way a signal then tells whether the game is new, and adverts are preloaded a little later.
 */
#include "game/world/start/SpawnInitializeSystem.h"

#include "core/settings/MapVo.h"
#include "ecs/model/ActionContext.h"
#include "ecs/model/GameContext.h"
#include "ecs/model/SignalContext.h"
#include "ecs/model/common/Uid.h"
#include "ecs/model/game/Coins.h"
#include "ecs/model/game/ContainerSettings.h"
#include "ecs/model/game/GameMode.h"
#include "ecs/model/game/Health.h"
#include "ecs/model/game/Hunger.h"
#include "ecs/model/game/Name.h"
#include "ecs/model/game/Thirst.h"
#include "ecs/model/signal/SignalGameStart.h"
#include "game/GameExtensions.h"
#include "game/items/ActionExtensions.h"

namespace game::world {

void SpawnInitializeSystem::Initialize() {
  PreloadAdvertSoon();
  _game.ReplaceGameMode(ecs::GameMode::Game);

  const bool isNew = !_game.isLoaded();
  if (isNew)
    BeginNewGame();
  else
    GoOn();
  // Comes after both branches, so in a new game the player and his bag exist when the signal is
  // raised.
  _signal.CreateEntity().AddSignalGameStart(isNew);
  _signal.CreateEntity().isSignalChangeNoise(true);
}

// Preloads adverts after a second, since the start of the game itself needs the first one.
void SpawnInitializeSystem::PreloadAdvertSoon() {
  // The callback uses this, so the system must still exist when the second is over.
  _preloading = _scheduler.After(1, [this] {
    for (core::IRewardVideoWrapper* rewardVideo : _rewardVideos) {
      rewardVideo->Configure();
      rewardVideo->PreloadOnly();
    }
  });
}

void SpawnInitializeSystem::BeginNewGame() {
  // The player comes first, since his uid marks the owner of bag and equipment.
  const ecs::Uid player = SpawnPlayer().uid().Value;
  FillInventory(player);
  game::CreateEquipment(_game, _uids, player, _equipmentSlots);
  game::CreateCamera(_game, _uids);
}

ecs::GameEntity& SpawnInitializeSystem::SpawnPlayer() {
  const auto profile = _playerService.GetPlayer();
  // 0 coins in the profile count as none: a profile with 50 gives 50, one with 0 gives
  // InitialCoins.
  const int coins = profile && profile->Coins != 0 ? profile->Coins : _matchSettings.InitialCoins;
  const core::settings::MapVo& map = *_matchSettings.MapSettings;
  ecs::GameEntity& player =
      game::CreatePlayer(_game, _uids, map.PlayerSpawnPoint, map.PlayerAngleY, coins, _playerParameters);
  player.AddName(profile ? profile->Name : "");

  const ecs::Uid uid = player.uid().Value;
  items::CreateChangeHealth(_action, uid, player.health().Value);
  items::CreateChangeHunger(_action, uid, player.hunger().Value);
  items::CreateChangeThirst(_action, uid, player.thirst().Value);
  return player;
}

void SpawnInitializeSystem::FillInventory(ecs::Uid owner) {
  const ecs::GameEntity& inventory =
      game::CreateInventory(_game, _uids, owner, _inventorySettingsBase.ContainerSettings());
  for (const ecs::ItemVo& item : _defaultItemsBase.Items())
    items::CreateAddItemInContainer(_action, {.ObjectType = item.Type,
                                              .Count = item.Count,
                                              .ContainerUid = inventory.uid().Value,
                                              .Source = ecs::ItemToContainerSource::Default});
}

// Updates a loaded world: the bag gets its settings as they are now, and the player the coins of his profile.
void SpawnInitializeSystem::GoOn() {
  if (ecs::GameEntity* inventory = _game.inventoryEntity())
    inventory->ReplaceContainerSettings(_inventorySettingsBase.ContainerSettings());
  _action.CreateEntity().isDestroyAllEmptyDropContainers(true);
  const auto profile = _playerService.GetPlayer();
  ecs::GameEntity* player = _game.playerEntity();
  if (!player) return;
  // Without a profile, the saved name gives way to an empty one.
  player->ReplaceName(profile ? profile->Name : "");
  // Here 0 leaves the saved coins as they are, where a new player would get InitialCoins.
  if (profile && profile->Coins > 0) player->ReplaceCoins(profile->Coins);
}

}  // namespace game::world
