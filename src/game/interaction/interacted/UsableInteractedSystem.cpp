/*
 * Lets objects such as levers flip between used and unused. For each usable, React looks up the
 * owner by uid, lets the handler prepare and then refuse or act, and at last flips the flag.
 */
#include "game/interaction/interacted/UsableInteractedSystem.h"

#include "ecs/model/GameContext.h"
#include "ecs/model/common/Owner.h"
#include "ecs/model/game/UseHandle.h"
#include "game/items/IUseHandler.h"

namespace game::interaction {

void UsableInteractedSystem::React(engine::entities::EntitySpan<ecs::GameEntity> usables) {
  for (ecs::GameEntity& usable : usables) {
    ecs::GameEntity* owner = _game.GetEntityWithUid(usable.owner().Uid);
    // The owner may be gone although the usable still names its uid; such a usable keeps its
    // state.
    if (!owner) continue;
    items::IUseHandler& handler = *usable.useHandle().Value;
    // Runs before the check, so its effects stay even when CanBeUsed then refuses.
    handler.PreHandleUseBegin(usable, *owner);
    if (!handler.CanBeUsed(usable, *owner)) continue;
    handler.HandleUseBegin(usable, *owner);
    // Flipped last, so the handler still sees the old state in all three calls: false means that
    // it is being switched on.
    usable.isUsed(!usable.isUsed());
  }
}

}  // namespace game::interaction
