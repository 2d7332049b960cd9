#pragma once

#include "ecs/model/ActionContext.h"
#include "ecs/model/ActionMatcher.h"
#include "ecs/model/action/RemoveItemFromContainer.h"
#include "ecs/runtime/RequestSystem.h"

namespace ecs {
class GameContext;
class SignalContext;
}  // namespace ecs

namespace game::items {

// Takes pieces out of a stack. DestroyItemInContainerSystem removes an empty stack later in the frame.
class RemoveItemFromContainerSystem : public ecs::RequestSystem<&ecs::ActionEntity::removeItemFromContainer> {
 public:
  RemoveItemFromContainerSystem(ecs::ActionContext& action, ecs::GameContext& game,
                                ecs::SignalContext& signal)
      : RequestSystem(action, ecs::ActionMatcher::RemoveItemFromContainer()), _game(game), _signal(signal) {}

 private:
  void CarryOut(const Request& request) override;

  ecs::GameContext& _game;
  ecs::SignalContext& _signal;
};

}  // namespace game::items
