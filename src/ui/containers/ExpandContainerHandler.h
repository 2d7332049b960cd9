#pragma once

#include "ecs/model/ActionContext.h"
#include "ecs/model/GameContext.h"
#include "ecs/model/action/ExpandContainer.h"
#include "engine/canvas/Button.h"
#include "game/items/IExpandContainerHandler.h"
#include "game/items/containers/Stacks.h"

namespace ui::containers {

class IExpandView {
 public:
  virtual ~IExpandView() = default;
  virtual engine::canvas::Button& GetExpandButton() = 0;
};

// One button that makes a container larger, as long as it can grow. For panels that have no slot with a plus:
// bind it under IExpandContainerHandler too, so that it hears when the container has grown.
class ExpandContainerHandler : public game::items::IExpandContainerHandler {
 public:
  ExpandContainerHandler(IExpandView& view, ecs::GameContext& game, ecs::ActionContext& action)
      : _button(view.GetExpandButton()), _game(game), _click(_button.Clicked().On([this, &action] {
          action.CreateEntity().AddExpandContainer(_container, 1, nullptr);
        })) {}

  void Configure(ecs::Uid container) {
    _container = container;
    InitExpandButtons();
  }
  void InitExpandButtons() override {
    const ecs::GameEntity* container = _game.GetEntityWithUid(_container);
    _button.Owner().SetActive(container && game::items::CanGrow(*container));
  }
  ecs::Uid ContainerUid() const override { return _container; }

 private:
  engine::canvas::Button& _button;
  ecs::GameContext& _game;
  ecs::Uid _container = ecs::Uid::Empty;
  engine::Subscription _click;
};

}  // namespace ui::containers
