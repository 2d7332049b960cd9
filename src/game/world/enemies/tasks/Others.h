#pragma once

#include "ecs/model/GameContext.h"
#include "ecs/model/common/Owner.h"
#include "ecs/model/game/Position.h"
#include "ecs/model/game/Target.h"

// Whom an enemy has to do with. Null when there is nobody, or nobody any more.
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

// Nothing fits between the two. Casts pass through what they start in, so they do not see the other then.
inline bool AreTouching(const ecs::GameEntity& enemy, const ecs::GameEntity& other) {
  return WayTo(other, enemy).LengthSquared() < 1;
}

}  // namespace game::world
