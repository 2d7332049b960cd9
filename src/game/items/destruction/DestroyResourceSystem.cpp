/*
 * Does for the durability of resources what DestroyObjectSystem does for health, and ends in the
 * same DestroyObject, so an open interaction is closed here too.
 */
#include "game/items/destruction/DestroyResourceSystem.h"

#include "ecs/model/GameMatcher.h"
#include "ecs/model/game/Durability.h"
#include "game/items/destruction/DestroyObjectSystem.h"

namespace game::items {

DestroyResourceSystem::DestroyResourceSystem(ecs::GameContext& game, ecs::ActionContext& action)
    : ReactiveSystem(game, {ecs::GameMatcher::Durability().Added()}), _action(action) {}

bool DestroyResourceSystem::Filter(ecs::GameEntity& entity) {
  // Items in containers wear out by Durability as well. The check for a resource keeps them out of
  // here.
  return entity.isResource() && entity.hasObjectType() && entity.hasDurability() &&
         entity.durability().Value <= 0 && !entity.isDestroyed();
}

void DestroyResourceSystem::React(engine::entities::EntitySpan<ecs::GameEntity> resources) {
  for (ecs::GameEntity& resource : resources) DestroyObject(resource, _action);
}

}  // namespace game::items
