#pragma once

#include "ecs/model/GameContext.h"
#include "ecs/model/common/Owner.h"
#include "ecs/model/game/Position.h"
#include "ecs/model/game/Target.h"

// Other entities that an enemy refers to. Null when there is none or it is gone.
namespace game::world {

inline ecs::GameEntity* TargetOf(const ecs::GameEntity& enemy, ecs::GameContext& game) {
  return enemy.hasTarget() ? game.GetEntityWithUid(enemy.target().Uid) : nullptr;
}
// The oasis that it guards.
inline ecs::GameEntity* LairOf(const ecs::GameEntity& enemy, ecs::GameContext& game) {
  return enemy.hasOwner() ? game.GetEntityWithUid(enemy.owner().Uid) : nullptr;
}

inline engine::Vector3 WayTo(const ecs::GameEntity& other, const ecs::GameEntity& enemy) {
  return other.position().Value - enemy.position().Value;
}

// True when they are less than a metre apart. A cast between them would miss then, since it ignores colliders
// that it starts in.
inline bool AreTouching(const ecs::GameEntity& enemy, const ecs::GameEntity& other) {
  return WayTo(other, enemy).LengthSquared() < 1;
}

}  // namespace game::world
