/*
 * Brings the positions of entities in line with the physics simulation, walking a group of linked
 * entities with a rigid body that are not marked as destroyed.
 */
#pragma once

#include "ecs/model/GameContext.h"
#include "ecs/model/GameMatcher.h"
#include "ecs/model/common/Position.h"
#include "ecs/model/game/Rigidbody.h"
#include "ecs/runtime/SystemKinds.h"
#include "engine/physics/RigidBody.h"

namespace game::world {

// Copies each rigid body's position into its entity after a physics step.
class UpdatePhysicsLateFixedSystem : public ecs::ILateFixedSystem {
 public:
  explicit UpdatePhysicsLateFixedSystem(ecs::GameContext& game)
      : _bodies(game.GetGroup(ecs::GameMatcher::AllOf(ecs::GameMatcher::Link(), ecs::GameMatcher::Rigidbody())
                                  .NoneOf(ecs::GameMatcher::Destroyed()))) {}

  void LateFixed() override {
    // The group does not ask for a Position, so these entities must have one.
    for (ecs::GameEntity& entity : _bodies)
      entity.positionInPlace().Value = entity.rigidbody().Value->Position();
  }

 private:
  ecs::EntitySet<ecs::GameEntity> _bodies;
};

}  // namespace game::world
