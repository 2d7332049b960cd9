#pragma once

#include "ecs/model/ActionContext.h"
#include "ecs/model/action/TakeAllItemsFromContainer.h"
#include "engine/canvas/Button.h"

namespace ui::containers {

// Empties a container into the player's bag, as far as there is room.
class TakeAllItemsContainerHandler {
 public:
  TakeAllItemsContainerHandler(engine::canvas::Button& button, ecs::ActionContext& action)
      : _click(button.Clicked().On(
            [this, &action] { action.CreateEntity().AddTakeAllItemsFromContainer(_container); })) {}

  void Configure(ecs::Uid container) { _container = container; }

 private:
  ecs::Uid _container = ecs::Uid::Empty;
  engine::Subscription _click;
};

}  // namespace ui::containers
