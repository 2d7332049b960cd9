/*
 * When an object with usable parts is marked as destroyed, finds the entities that name its uid as
 * their owner and destroys them with it.
 */
#include "game/world/balloon/DestroyUsableSystem.h"

#include "ecs/model/GameContext.h"
#include "ecs/model/GameMatcher.h"
#include "ecs/model/common/Uid.h"

namespace game::world {

DestroyUsableSystem::DestroyUsableSystem(ecs::GameContext& game)
    : ReactiveSystem(game, {ecs::GameMatcher::Destroyed().Added()}), _game(game) {}

void DestroyUsableSystem::React(engine::entities::EntitySpan<ecs::GameEntity> owners) {
  for (const ecs::GameEntity& owner : owners)
    for (ecs::GameEntity& part : _game.GetEntitiesWithOwner(owner.uid().Value)) part.Destroy();
}

}  // namespace game::world
