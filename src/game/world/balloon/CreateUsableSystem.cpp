/*
 * Ties the usable parts of an object to their views in the scene. When an entity gains a usable
 * owner, its usable entities are gathered or created, handed to the owner's view, and then linked
 * one by one and entered in the repository under the hash of their part, from which they can be
 * found again.
 */
#include "game/world/balloon/CreateUsableSystem.h"

#include "ecs/model/GameContext.h"
#include "ecs/model/GameMatcher.h"
#include "ecs/model/common/Uid.h"
#include "ecs/model/game/Link.h"
#include "ecs/model/game/UsableOwner.h"
#include "game/interaction/ILinkable.h"
#include "game/items/IUsableOwner.h"

namespace game::world {

CreateUsableSystem::CreateUsableSystem(ecs::GameContext& game,
                                       interaction::ILinkedEntityRepository& linkedEntityRepository)
    : ReactiveSystem(game, {ecs::GameMatcher::UsableOwner().Added()}),
      _game(game),
      _linkedEntityRepository(linkedEntityRepository) {}

void CreateUsableSystem::React(engine::entities::EntitySpan<ecs::GameEntity> owners) {
  for (ecs::GameEntity& owner : owners) {
    items::IUsableOwner& view = *owner.usableOwner().Value;
    std::vector<ecs::GameEntity*> usables;
    for (ecs::GameEntity& owned : _game.GetEntitiesWithOwner(owner.uid().Value))
      if (owned.isUsable()) usables.push_back(&owned);
    // All or nothing: if even one usable is already owned, none is created.
    if (usables.empty()) usables = view.CreateUsableEntities(owner, _game);
    // Comes before the loop, which passes over any usable that still has no link.
    view.LinkUsables(usables);

    for (ecs::GameEntity* usable : usables) {
      if (!usable->hasLink()) continue;  // nothing in the scene shows it
      interaction::ILinkable& part = *usable->link().View;
      part.Link(*usable, _game);
      _linkedEntityRepository.Add(part.Hash(), *usable);
    }
  }
}

}  // namespace game::world
