/*
 * Goes down from each destroyed object, depth first, and marks what it finds as destroyed. It
 * follows two links, the parent and the container.
 */
#include "game/items/destruction/DestroyChildsSystem.h"

#include "ecs/model/GameMatcher.h"
#include "ecs/model/common/Uid.h"

namespace game::items {

DestroyChildsSystem::DestroyChildsSystem(ecs::GameContext& game)
    : ReactiveSystem(game, {ecs::GameMatcher::Destroyed().Added()}), _game(game) {}

void DestroyChildsSystem::React(engine::entities::EntitySpan<ecs::GameEntity> parents) {
  for (ecs::GameEntity& parent : parents) DestroyAllOf(parent.uid().Value);
}

void DestroyChildsSystem::DestroyAllOf(ecs::Uid parent) {
  for (ecs::GameEntity& child : _game.GetEntitiesWithParent(parent)) Destroy(child);
  for (ecs::GameEntity& stack : _game.GetEntitiesWithInContainer(parent)) Destroy(stack);
}

void DestroyChildsSystem::Destroy(ecs::GameEntity& child) {
  if (child.isDestroyed()) return;  // its children are dealt with when it is collected itself
  // Set before going deeper, so that entities that hold each other in a ring end the descent at
  // the check above.
  child.isDestroyed(true);
  if (child.hasUid()) DestroyAllOf(child.uid().Value);
}

}  // namespace game::items
