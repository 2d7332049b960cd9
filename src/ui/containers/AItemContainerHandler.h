#pragma once

#include "ecs/model/GameContext.h"
#include "engine/canvas/Button.h"
#include "ui/containers/slots/IItemSlot.h"

namespace ui::containers {

// A button that does something with the selected stack. It is hidden for stacks with which it can do nothing.
class AItemContainerHandler {
 public:
  virtual ~AItemContainerHandler() = default;

  void Configure(const IItemSlotGetter& slots);
  void Activate();    // a stack has been selected
  void Deactivate();  // no stack is selected any more

 protected:
  AItemContainerHandler(engine::canvas::Button& button, ecs::GameContext& game)
      : Game(game), _button(button) {}

  virtual bool CanAct(ecs::GameEntity& stack) const = 0;
  virtual void Act(ecs::GameEntity& stack) = 0;

  ecs::GameEntity* Selected() const;  // null when none is

  ecs::GameContext& Game;

 private:
  engine::canvas::Button& _button;
  const IItemSlotGetter* _slots = nullptr;
  engine::Subscription _click;
};

}  // namespace ui::containers
