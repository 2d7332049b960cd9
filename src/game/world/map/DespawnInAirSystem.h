#pragma once

#include "core/settings/IObjectSpawnSettingsBase.h"
#include "ecs/model/GameContext.h"
#include "ecs/runtime/SystemKinds.h"

namespace game::world {

// Ends what has floated out of sight, also while the ground stands still.
class DespawnInAirSystem : public ecs::IExecuteSystem {
 public:
  DespawnInAirSystem(ecs::GameContext& game, const core::settings::IObjectSpawnSettingsBase& settings);
  void Execute() override;

 private:
  const core::settings::IObjectSpawnSettingsBase& _settings;
  ecs::EntitySet<ecs::GameEntity> _inAir;
};

}  // namespace game::world
