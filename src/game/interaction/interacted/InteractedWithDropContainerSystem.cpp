#include "game/interaction/interacted/InteractedWithDropContainerSystem.h"

#include "ecs/model/ActionContext.h"
#include "ecs/model/ActionMatcher.h"
#include "ecs/model/GameContext.h"
#include "ecs/model/action/InteractedWithDropContainer.h"
#include "ecs/model/action/UnlockDropContainer.h"
#include "ecs/model/common/Uid.h"
#include "ecs/model/game/Coins.h"

namespace game::interaction {

InteractedWithDropContainerSystem::InteractedWithDropContainerSystem(
    ecs::ActionContext& action, ecs::GameContext& game, items::IExecuteActionService& executeActionService)
    : ReactiveSystem(action, {ecs::ActionMatcher::InteractedWithDropContainer().Added()}),
      _action(action),
      _game(game),
      _executeActionService(executeActionService) {}

bool InteractedWithDropContainerSystem::Filter(ecs::ActionEntity& request) {
  return request.hasInteractedWithDropContainer() && !request.isDestroyed();
}

void InteractedWithDropContainerSystem::React(engine::entities::EntitySpan<ecs::ActionEntity> requests) {
  for (ecs::ActionEntity& request : requests) {
    request.isDestroyed(true);
    ecs::GameEntity* container = _game.GetEntityWithUid(request.interactedWithDropContainer().ContainerUid);
    if (!container) continue;
    if (container->isLocked())
      OfferToUnlock(*container);
    else
      container->isInteracted(true);
  }
}

void InteractedWithDropContainerSystem::OfferToUnlock(const ecs::GameEntity& container) {
  const int price = container.hasCoins() ? container.coins().Value : 0;
  _executeActionService.Execute(
      "Do you want to open container now?", price, "UnlockDropContainer",
      [&action = _action, uid = container.uid().Value](ecs::CompleteActionSourceType source) {
        action.CreateEntity().AddUnlockDropContainer(uid, source);
      });
}

}  // namespace game::interaction
