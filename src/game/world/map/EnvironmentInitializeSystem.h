/*
 * Places scenery in a new game. The base class runs the loop, the settings give the number of
 * turns, and Scenery draws each place and creates the thing there.
 */
#pragma once

#include "game/world/map/AObjectsInitializeSystem.h"
#include "game/world/map/Scenery.h"

namespace game::world {

class EnvironmentInitializeSystem : public AObjectsInitializeSystem {
 public:
  EnvironmentInitializeSystem(ecs::GameContext& game,
                              const core::settings::IObjectSpawnSettingsBase& settings, Scenery& scenery)
      : AObjectsInitializeSystem(game), _settings(settings), _scenery(scenery) {}

 protected:
  int GetSpawnCount() const override { return _settings.SpawnSettings().EnvironmentObjects; }
  std::optional<engine::Vector3> GetSpawnPosition() override { return _scenery.DrawPlace(); }
  void CreateObject(engine::Vector3 position) override { _scenery.Create(position); }

 private:
  // Both are held by reference, so they must outlive this system.
  const core::settings::IObjectSpawnSettingsBase& _settings;
  Scenery& _scenery;
};

}  // namespace game::world
