/*
 * Declares the system that takes InteractedWithDropContainer requests from the action context and
 * finds their crate in the game context. An unlocked crate is dealt with directly, while a locked
 * one goes through the execute action service.
 */
#pragma once

#include "ecs/model/ActionContext.h"
#include "ecs/model/ActionMatcher.h"
#include "ecs/model/action/InteractedWithDropContainer.h"
#include "ecs/runtime/RequestSystem.h"
#include "game/items/IExecuteActionService.h"

namespace ecs {
class GameContext;
class GameEntity;
}  // namespace ecs

namespace game::interaction {

// Opens a crate, or offers to unlock a locked one for a price.
class InteractedWithDropContainerSystem
    : public ecs::RequestSystem<&ecs::ActionEntity::interactedWithDropContainer> {
 public:
  InteractedWithDropContainerSystem(ecs::ActionContext& action, ecs::GameContext& game,
                                    items::IExecuteActionService& executeActionService)
      : RequestSystem(action, ecs::ActionMatcher::InteractedWithDropContainer()),
        _action(action),
        _game(game),
        _executeActionService(executeActionService) {}

 private:
  void CarryOut(const Request& request) override;
  // Does not unlock anything itself: the service's callback adds an UnlockDropContainer action.
  void OfferToUnlock(const ecs::GameEntity& container);

  // The callback given to the service refers to this context, which must outlive it.
  ecs::ActionContext& _action;
  ecs::GameContext& _game;
  items::IExecuteActionService& _executeActionService;
};

}  // namespace game::interaction
