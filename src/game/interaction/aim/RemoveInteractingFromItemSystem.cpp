#include "game/interaction/aim/RemoveInteractingFromItemSystem.h"

#include "ecs/model/ActionContext.h"
#include "ecs/model/ActionMatcher.h"
#include "ecs/model/GameContext.h"
#include "ecs/model/action/RemoveInteractingFromItem.h"
#include "ecs/model/common/Owner.h"
#include "ecs/model/game/InteractInfo.h"

namespace game::interaction {

using ecs::Uid;

RemoveInteractingFromItemSystem::RemoveInteractingFromItemSystem(ecs::ActionContext& action,
                                                                 ecs::GameContext& game)
    : ReactiveSystem(action, {ecs::ActionMatcher::RemoveInteractingFromItem().Added()}), _game(game) {}

bool RemoveInteractingFromItemSystem::Filter(ecs::ActionEntity& request) {
  return request.hasRemoveInteractingFromItem() && !request.isDestroyed();
}

void RemoveInteractingFromItemSystem::React(engine::entities::EntitySpan<ecs::ActionEntity> requests) {
  for (ecs::ActionEntity& request : requests) {
    request.isDestroyed(true);
    const Uid uid = request.removeInteractingFromItem().ItemUid;
    if (!Release(uid) || !_game.hasInteractInfo()) continue;
    const auto& shown = _game.interactInfo().Value;
    if (shown && ecs::GetInteractedObjectUid(shown->Parameters) == uid)
      _game.ReplaceInteractInfo(std::nullopt);
  }
}

bool RemoveInteractingFromItemSystem::Release(Uid uid) {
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
