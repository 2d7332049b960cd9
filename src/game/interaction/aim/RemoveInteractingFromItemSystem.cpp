/*
 * Carries out requests to release a thing: Release unmarks it and its owner, then CarryOut clears
 * the shown information.
 */
#include "game/interaction/aim/RemoveInteractingFromItemSystem.h"

#include "ecs/model/GameContext.h"
#include "ecs/model/common/Owner.h"
#include "ecs/model/game/InteractInfo.h"

namespace game::interaction {

using ecs::Uid;

void RemoveInteractingFromItemSystem::CarryOut(const Request& request) {
  const Uid uid = request.ItemUid;
  if (!Release(uid) || !_game.hasInteractInfo()) return;
  const auto& shown = _game.interactInfo().Value;
  // Information about another thing stays, since the player may be looking at that by now.
  if (shown && ecs::GetInteractedObjectUid(shown->Parameters) == uid) _game.ReplaceInteractInfo(std::nullopt);
}

bool RemoveInteractingFromItemSystem::Release(Uid uid) {
  // No entity is unmarked for the empty uid, but CarryOut still goes on.
  if (uid == Uid::Empty) return true;
  ecs::GameEntity* thing = _game.GetEntityWithUid(uid);
  if (!thing) return false;
  thing->isInteracting(false);
  if (!thing->hasOwner() || thing->owner().Uid == Uid::Empty) return true;
  ecs::GameEntity* owner = _game.GetEntityWithUid(thing->owner().Uid);
  if (owner) owner->isInteracting(false);
  return owner;
}

}  // namespace game::interaction
