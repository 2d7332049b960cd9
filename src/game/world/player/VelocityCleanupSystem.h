#pragma once

#include "ecs/model/GameContext.h"
#include "ecs/model/GameMatcher.h"
#include "ecs/model/game/Velocity.h"
#include "ecs/runtime/SystemKinds.h"

namespace game::world {

// Sets all velocities to 0 at the end of the frame.
class VelocityCleanupSystem : public ecs::ICleanupSystem {
 public:
  explicit VelocityCleanupSystem(ecs::GameContext& game)
      : _moving(game.GetGroup(ecs::GameMatcher::Velocity())) {}

  void Cleanup() override {
    for (ecs::GameEntity& entity : _moving) entity.velocityInPlace().Value = {};
  }

 private:
  ecs::EntitySet<ecs::GameEntity> _moving;
};

}  // namespace game::world
