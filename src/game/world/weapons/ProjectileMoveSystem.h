/*
 * Moves each projectile along its own facing, by its speed times the frame time of the world, so
 * that the distance covered does not depend on the frame rate.
 */
#pragma once

#include "ecs/model/GameContext.h"
#include "ecs/model/GameMatcher.h"
#include "ecs/model/common/Position.h"
#include "ecs/model/game/Rotation.h"
#include "ecs/model/game/Speed.h"
#include "ecs/runtime/SystemKinds.h"
#include "engine/base/Clock.h"

namespace game::world {

// The streaks of shots fly straight ahead.
class ProjectileMoveSystem : public ecs::IExecuteSystem {
 public:
  ProjectileMoveSystem(ecs::GameContext& game, const engine::Clock& clock)
      : _clock(clock), _projectiles(game.GetGroup(ecs::GameMatcher::Projectile())) {}

  void Execute() override {
    for (ecs::GameEntity& projectile : _projectiles) {
      // Turning the forward axis keeps its length of 1, so the speed alone decides how far it
      // goes.
      const engine::Vector3 ahead = projectile.rotation().Value * engine::Vector3::Forward();
      // A speed of 50 and a frame of 0.02 s give a way of 1.
      const float way = projectile.speed().Value * _clock.WorldDeltaTime();
      projectile.ReplacePosition(projectile.position().Value + ahead * way);
    }
  }

 private:
  const engine::Clock& _clock;
  ecs::EntitySet<ecs::GameEntity> _projectiles;
};

}  // namespace game::world
