/*
 * Answers a request to use a crate: an open one is marked Interacted for other systems to act on,
 * a locked one leads to a paid offer.
 */
#include "game/interaction/interacted/InteractedWithDropContainerSystem.h"

#include "ecs/model/GameContext.h"
#include "ecs/model/action/UnlockDropContainer.h"
#include "ecs/model/common/Uid.h"
#include "ecs/model/game/Coins.h"

namespace game::interaction {

void InteractedWithDropContainerSystem::CarryOut(const Request& request) {
  ecs::GameEntity* container = _game.GetEntityWithUid(request.ContainerUid);
  if (!container) return;
  if (container->isLocked())
    OfferToUnlock(*container);
  else
    container->isInteracted(true);
}

void InteractedWithDropContainerSystem::OfferToUnlock(const ecs::GameEntity& container) {
  // A crate without coins is offered for 0.
  const int price = container.hasCoins() ? container.coins().Value : 0;
  // The callback carries the uid, so it does not rely on the crate still existing.
  _executeActionService.Execute(
      "Do you want to open container now?", price, "UnlockDropContainer",
      [&action = _action, uid = container.uid().Value](ecs::CompleteActionSourceType source) {
        action.CreateEntity().AddUnlockDropContainer(uid, source);
      });
}

}  // namespace game::interaction
