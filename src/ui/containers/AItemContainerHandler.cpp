/*
 * Runs a button on the selected stack, which is looked up afresh both when the button is shown and
 * when it is pressed, so Configure must come first to supply the slots.
 */
#include "ui/containers/AItemContainerHandler.h"

namespace ui::containers {

void AItemContainerHandler::Configure(const IItemSlotGetter& slots) {
  _slots = &slots;
  _click = _button.Clicked().On([this] {
    if (ecs::GameEntity* stack = Selected()) Act(*stack);
  });
}

void AItemContainerHandler::Activate() {
  ecs::GameEntity* stack = Selected();
  _button.Owner().SetActive(stack && CanAct(*stack));
}

void AItemContainerHandler::Deactivate() {
  _button.Owner().SetActive(false);
}

ecs::GameEntity* AItemContainerHandler::Selected() const {
  const IItemSlot* slot = _slots->ItemSlot();
  return slot && slot->EntityUid() != ecs::Uid::Empty ? Game.GetEntityWithUid(slot->EntityUid()) : nullptr;
}

}  // namespace ui::containers
