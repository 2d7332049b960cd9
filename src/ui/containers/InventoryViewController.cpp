/*
 * Connects the bag panel with its button handlers: all get this controller once at the start, and
 * later they are switched on and off together as a stack is selected or unselected.
 */
#include "ui/containers/InventoryViewController.h"

#include "ecs/model/common/Uid.h"

namespace ui::containers {

void InventoryViewController::Initialize() {
  for (AItemContainerHandler* handler : _handlers) handler->Configure(*this);
}

ecs::Uid InventoryViewController::GetContainerUid() const {
  return Game.inventoryEntity()->uid().Value;
}

void InventoryViewController::OnShow() {
  const auto select = [this] {
    for (AItemContainerHandler* handler : _handlers) handler->Activate();
  };
  Open(GetContainerUid(), select, [this] { OnUnselect(); });
  // Puts the buttons into their unselected state right away, without waiting for the callback
  // given to Open.
  OnUnselect();
}

void InventoryViewController::OnUnselect() {
  for (AItemContainerHandler* handler : _handlers) handler->Deactivate();
}

}  // namespace ui::containers
