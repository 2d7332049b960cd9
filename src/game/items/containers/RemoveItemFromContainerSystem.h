#pragma once

#include "ecs/model/action/RemoveItemFromContainer.h"
#include "game/items/containers/RequestSystem.h"

namespace ecs {
class GameContext;
class SignalContext;
}  // namespace ecs

namespace game::items {

// Takes things out of a stack. An empty stack goes later in the frame.
class RemoveItemFromContainerSystem : public RequestSystem<&ecs::ActionEntity::removeItemFromContainer> {
 public:
  RemoveItemFromContainerSystem(ecs::ActionContext& action, ecs::GameContext& game,
                                ecs::SignalContext& signal)
      : RequestSystem(action, ecs::ActionMatcher::RemoveItemFromContainer()), _game(game), _signal(signal) {}

 private:
  void CarryOut(const Request& request, ecs::ActionEntity& entity) override;

  ecs::GameContext& _game;
  ecs::SignalContext& _signal;
};

}  // namespace game::items
