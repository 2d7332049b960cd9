/*
 * Sets up the first oases of a new game through the loop of the base class. Each turn creates a
 * pair: one oasis at the given position and one ahead of it.
 */
#pragma once

#include "core/services/IRandomProvider.h"
#include "core/settings/IGameSettingsBase.h"
#include "core/settings/IObjectSpawnSettingsBase.h"
#include "game/world/IOasisSpawnService.h"
#include "game/world/map/AObjectsInitializeSystem.h"

namespace game::world {

// The oasis in which the game begins, and the first one that the player flies to.
class OasisInitializeSystem : public AObjectsInitializeSystem {
 public:
  OasisInitializeSystem(ecs::GameContext& game, const core::settings::IGameSettingsBase& map,
                        const core::settings::IObjectSpawnSettingsBase& settings,
                        core::IRandomProvider& random, IOasisSpawnService& oases)
      : AObjectsInitializeSystem(game), _map(map), _settings(settings), _random(random), _oases(oases) {}

 protected:
  int GetSpawnCount() const override { return _settings.SpawnSettings().OasisObjects; }
  // The same origin on each turn, so a count above 1 would put further starting oases on the same
  // spot.
  std::optional<engine::Vector3> GetSpawnPosition() override { return engine::Vector3(); }
  void CreateObject(engine::Vector3 position) override;

 private:
  // Gives the tile size and the distance to the second oasis, while the settings below give only
  // the count.
  const core::settings::IGameSettingsBase& _map;
  const core::settings::IObjectSpawnSettingsBase& _settings;
  core::IRandomProvider& _random;
  IOasisSpawnService& _oases;
};

}  // namespace game::world
