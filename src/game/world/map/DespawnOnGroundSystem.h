/*
 * Compares one group of things on the ground with the exit line, and only when the ground speed of
 * the match counts as movement.
 */
#pragma once

#include "core/settings/IObjectSpawnSettingsBase.h"
#include "ecs/model/GameContext.h"
#include "ecs/runtime/SystemKinds.h"

namespace ecs {
class MatchContext;
}

namespace game::world {

// Destroys things that the ground has carried out of sight.
class DespawnOnGroundSystem : public ecs::IExecuteSystem {
 public:
  DespawnOnGroundSystem(ecs::GameContext& game, ecs::MatchContext& match,
                        const core::settings::IObjectSpawnSettingsBase& settings);
  void Execute() override;

 private:
  // Read only for the ground speed, which decides whether Execute does its work.
  ecs::MatchContext& _match;
  const core::settings::IObjectSpawnSettingsBase& _settings;
  ecs::EntitySet<ecs::GameEntity> _onGround;
};

}  // namespace game::world
