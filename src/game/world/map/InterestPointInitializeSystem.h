/*
 * Places interest points in a new game. The base class runs the loop, the settings give the number
 * of turns, and InterestPoints draws and fills each place.
 */
#pragma once

#include "core/settings/IObjectSpawnSettingsBase.h"
#include "game/world/map/AObjectsInitializeSystem.h"
#include "game/world/map/InterestPoints.h"

namespace game::world {

class InterestPointInitializeSystem : public AObjectsInitializeSystem {
 public:
  InterestPointInitializeSystem(ecs::GameContext& game,
                                const core::settings::IObjectSpawnSettingsBase& settings,
                                InterestPoints& interestPoints)
      : AObjectsInitializeSystem(game), _settings(settings), _interestPoints(interestPoints) {}

 protected:
  // This is an upper limit: a turn yields nothing if no place is drawn or if Create gets no name
  // for the object.
  int GetSpawnCount() const override { return _settings.SpawnSettings().InterestPointObjects; }
  std::optional<engine::Vector3> GetSpawnPosition() override { return _interestPoints.DrawPlace(); }
  void CreateObject(engine::Vector3 position) override { _interestPoints.Create(position); }

 private:
  const core::settings::IObjectSpawnSettingsBase& _settings;
  InterestPoints& _interestPoints;
};

}  // namespace game::world
