/*
 * Marks objects as destroyed once their health is 0 or less. The marking lies in the free function
 * DestroyObject, which DestroyResourceSystem uses as well.
 */
#include "game/items/destruction/DestroyObjectSystem.h"

#include "ecs/model/GameMatcher.h"
#include "ecs/model/common/Uid.h"
#include "ecs/model/game/Health.h"
#include "game/items/ActionExtensions.h"

namespace game::items {

void DestroyObject(ecs::GameEntity& object, ecs::ActionContext& action) {
  // The uid is read only for an object in interaction, so other objects need none here.
  if (object.isInteracting()) CreateRemoveInteracting(action, object.uid().Value);
  object.isDestroyed(true);
}

DestroyObjectSystem::DestroyObjectSystem(ecs::GameContext& game, ecs::ActionContext& action)
    : ReactiveSystem(game, {ecs::GameMatcher::Health().Added()}), _action(action) {}

bool DestroyObjectSystem::Filter(ecs::GameEntity& entity) {
  // Health may fall below 0: 5 less a hit of 8 leaves -3 and passes. The last check keeps a
  // destroyed object from being handled twice.
  return entity.hasObjectType() && entity.hasHealth() && entity.health().Value <= 0 && !entity.isDestroyed();
}

void DestroyObjectSystem::React(engine::entities::EntitySpan<ecs::GameEntity> entities) {
  for (ecs::GameEntity& entity : entities) DestroyObject(entity, _action);
}

}  // namespace game::items
