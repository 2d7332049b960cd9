/*
 * Keeps adding interest points at the horizon during the flight. The base class counts the delay
 * and decides when to spawn; this class draws the delay from the settings and hands place and
 * creation to InterestPoints.
 */
#pragma once

#include "core/settings/IObjectSpawnSettingsBase.h"
#include "game/world/map/AObjectsSpawnSystem.h"
#include "game/world/map/InterestPoints.h"

namespace game::world {

class InterestPointSpawnSystem : public AObjectsSpawnSystem {
 public:
  InterestPointSpawnSystem(ecs::MatchContext& match, const core::settings::IGameSettingsBase& map,
                           core::ITimeProvider& time,
                           const core::settings::IObjectSpawnSettingsBase& settings,
                           core::IRandomProvider& random, InterestPoints& interestPoints)
      : AObjectsSpawnSystem(match, map, time),
        _settings(settings),
        _random(random),
        _interestPoints(interestPoints) {}

 protected:
  float NextSpawnTime() override {
    const core::settings::ObjectSpawnSettingsVo& spawn = _settings.SpawnSettings();
    return _random.Range(spawn.MinInterestPointDelay, spawn.MaxInterestPointDelay);
  }
  // Empty if there is no ground or the drawn column is not on the map; the base class then waits a
  // whole new delay.
  std::optional<engine::Vector3> GetRandomSpawnPoint() override {
    return _interestPoints.DrawPlaceOnHorizon();
  }
  // Create may leave the place empty, but the base class counts the spawn as done all the same.
  void SpawnObject(engine::Vector3 spawnPosition) override { _interestPoints.Create(spawnPosition); }

 private:
  const core::settings::IObjectSpawnSettingsBase& _settings;
  core::IRandomProvider& _random;
  InterestPoints& _interestPoints;
};

}  // namespace game::world
