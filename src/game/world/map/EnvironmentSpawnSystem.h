/*
 * Keeps adding scenery during the flight. The base class counts the delay and decides when to
 * spawn, while this class draws the delay from the settings and leaves place and creation to
 * Scenery.
 */
#pragma once

#include "game/world/map/AObjectsSpawnSystem.h"
#include "game/world/map/Scenery.h"

namespace game::world {

class EnvironmentSpawnSystem : public AObjectsSpawnSystem {
 public:
  EnvironmentSpawnSystem(ecs::MatchContext& match, const core::settings::IGameSettingsBase& map,
                         core::ITimeProvider& time, const core::settings::IObjectSpawnSettingsBase& settings,
                         core::IRandomProvider& random, Scenery& scenery)
      : AObjectsSpawnSystem(match, map, time), _settings(settings), _random(random), _scenery(scenery) {}

 protected:
  // Drawn again after each attempt, so the gaps vary between the two limits.
  float NextSpawnTime() override {
    const core::settings::ObjectSpawnSettingsVo& spawn = _settings.SpawnSettings();
    return _random.Range(spawn.MinEnvironmentDelay, spawn.MaxEnvironmentDelay);
  }
  // TimeSinceLast() is not overridden here, so a missing place costs a whole new delay.
  std::optional<engine::Vector3> GetRandomSpawnPoint() override { return _scenery.DrawPlaceOnHorizon(); }
  void SpawnObject(engine::Vector3 spawnPosition) override { _scenery.Create(spawnPosition); }

 private:
  const core::settings::IObjectSpawnSettingsBase& _settings;
  core::IRandomProvider& _random;
  Scenery& _scenery;
};

}  // namespace game::world
