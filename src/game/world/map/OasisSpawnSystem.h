/*
 * Supplies what the spawn procedure in AObjectsSpawnSystem asks for when the objects are oases:
 * the two times to compare, a place, and the act of spawning. The place is optional, so a draw may
 * end without one. A place that was found goes to the oasis service, which creates the oasis.
 */
#pragma once

#include "core/services/IRandomProvider.h"
#include "core/settings/IObjectSpawnSettingsBase.h"
#include "game/world/IOasisSpawnService.h"
#include "game/world/map/AObjectsSpawnSystem.h"

namespace ecs {
class GameContext;
}

namespace game::world {

// Lets oases come over the horizon, each on the middle of a tile beside the balloon's way.
class OasisSpawnSystem : public AObjectsSpawnSystem {
 public:
  OasisSpawnSystem(ecs::GameContext& game, ecs::MatchContext& match,
                   const core::settings::IGameSettingsBase& map, core::ITimeProvider& time,
                   const core::settings::IObjectSpawnSettingsBase& settings, core::IRandomProvider& random,
                   IOasisSpawnService& oases);

 protected:
  float NextSpawnTime() override;
  float TimeSinceLast() override;
  std::optional<engine::Vector3> GetRandomSpawnPoint() override;
  // Hands over the position alone; which oasis comes next is left to the queue of the service.
  void SpawnObject(engine::Vector3 spawnPosition) override { _oases.SpawnOasisByQueue(spawnPosition); }

 private:
  ecs::GameContext& _game;
  const core::settings::IGameSettingsBase& _map;
  const int _farthestRow;
  const core::settings::IObjectSpawnSettingsBase& _settings;
  core::IRandomProvider& _random;
  IOasisSpawnService& _oases;
  bool _isMissTold = false;
};

}  // namespace game::world
