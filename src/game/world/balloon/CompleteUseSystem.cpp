/*
 * Completes a use once the used mark has been taken off a usable entity, whoever took it off. The
 * owner is looked up by identifier and handed to the entity's own use handler.
 */
#include "game/world/balloon/CompleteUseSystem.h"

#include "ecs/model/GameContext.h"
#include "ecs/model/GameMatcher.h"
#include "ecs/model/game/Owner.h"
#include "ecs/model/game/UseHandle.h"
#include "game/items/IUseHandler.h"

namespace game::world {

CompleteUseSystem::CompleteUseSystem(ecs::GameContext& game)
    : ReactiveSystem(game, {ecs::GameMatcher::Used().Removed()}), _game(game) {}

// Each usable must have an owner component, as it is read unchecked. When the owner no longer
// exists, the use is skipped. The handler's response is dropped.
void CompleteUseSystem::React(engine::entities::EntitySpan<ecs::GameEntity> usables) {
  for (ecs::GameEntity& usable : usables)
    if (ecs::GameEntity* owner = _game.GetEntityWithUid(usable.owner().Uid))
      usable.useHandle().Value->HandleUseComplete(usable, *owner);
}

}  // namespace game::world
