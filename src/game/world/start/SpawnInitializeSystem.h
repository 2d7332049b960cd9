/*
 * Declares the system that makes a new world ready to play or brings a loaded one up to date.
 * Initialize is the one entry: it picks BeginNewGame or GoOn, and puts off the preload of adverts
 * through the scheduler. SpawnPlayer and FillInventory are steps of BeginNewGame.
 */
#pragma once

#include <vector>

#include "core/ads/IRewardVideoWrapper.h"
#include "core/profile/IPlayerService.h"
#include "core/settings/IDefaultItemsBase.h"
#include "core/settings/IEquipmentSlots.h"
#include "core/settings/IInventorySettingsBase.h"
#include "core/settings/IPlayerParameters.h"
#include "core/settings/MatchSettings.h"
#include "ecs/model/UidGenerator.h"
#include "ecs/runtime/SystemKinds.h"
#include "engine/streams/Scheduler.h"

namespace ecs {
class ActionContext;
class GameContext;
class GameEntity;
class SignalContext;
}  // namespace ecs

namespace game::world {

// Creates the player with his bag, his equipment and his camera, unless they were loaded.
class SpawnInitializeSystem : public ecs::IInitializeSystem {
 public:
  // Whatever is passed by reference must outlive the system; the list of adverts is taken over.
  SpawnInitializeSystem(ecs::GameContext& game, ecs::ActionContext& action, ecs::SignalContext& signal,
                        ecs::UidGenerator& uids, const core::settings::MatchSettings& matchSettings,
                        const core::settings::IPlayerParameters& playerParameters,
                        const core::settings::IInventorySettingsBase& inventorySettingsBase,
                        const core::settings::IDefaultItemsBase& defaultItemsBase,
                        const core::settings::IEquipmentSlots& equipmentSlots,
                        core::profile::IPlayerService& playerService,
                        std::vector<core::IRewardVideoWrapper*> rewardVideos,
                        engine::streams::Scheduler& scheduler)
      : _game(game),
        _action(action),
        _signal(signal),
        _uids(uids),
        _matchSettings(matchSettings),
        _playerParameters(playerParameters),
        _inventorySettingsBase(inventorySettingsBase),
        _defaultItemsBase(defaultItemsBase),
        _equipmentSlots(equipmentSlots),
        _playerService(playerService),
        _rewardVideos(std::move(rewardVideos)),
        _scheduler(scheduler) {}

  void Initialize() override;

 private:
  void PreloadAdvertSoon();
  // Meant for a world that was not loaded, since it creates player, bag, equipment and camera
  // without looking for existing ones.
  void BeginNewGame();
  // Copes with a world that lacks a bag or a player.
  void GoOn();
  ecs::GameEntity& SpawnPlayer();
  void FillInventory(ecs::Uid owner);

  ecs::GameContext& _game;
  ecs::ActionContext& _action;
  ecs::SignalContext& _signal;
  ecs::UidGenerator& _uids;
  // Its MapSettings must be set, as SpawnPlayer dereferences it unchecked.
  const core::settings::MatchSettings& _matchSettings;
  const core::settings::IPlayerParameters& _playerParameters;
  const core::settings::IInventorySettingsBase& _inventorySettingsBase;
  const core::settings::IDefaultItemsBase& _defaultItemsBase;
  const core::settings::IEquipmentSlots& _equipmentSlots;
  core::profile::IPlayerService& _playerService;
  // The wrappers are not owned, and none may be null, since the preload calls each one unchecked.
  const std::vector<core::IRewardVideoWrapper*> _rewardVideos;
  engine::streams::Scheduler& _scheduler;
  engine::Subscription _preloading;
};

}  // namespace game::world
