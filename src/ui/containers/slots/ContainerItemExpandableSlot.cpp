/*
 * Keeps the flags of a slot in step with its picture: one flag goes with the plus, the other with
 * the default frame, which gives way while the slot is selected.
 */
#include "ui/containers/slots/ContainerItemExpandableSlot.h"

#include <algorithm>

namespace ui::containers {

void ContainerItemExpandableSlot::SetPlusVisible(bool isPlus) {
  _isPlus = isPlus;
  Plus->SetActive(isPlus);
}

void ContainerItemExpandableSlot::SetInventorySlot(bool isInUse) {
  _isInUse = isInUse;
  DefaultImageFrame->SetActive(isInUse);
}

void ContainerItemExpandableSlot::SetSelect(bool isSelected) {
  // Without this test, unselecting a slot that is not in use would make its frame appear.
  if (_isInUse) DefaultImageFrame->SetActive(!isSelected);
  LinkableItemSlot::SetSelect(isSelected);
}

int CountSlotsInUse(const std::vector<ContainerItemExpandableSlot*>& slots) {
  return static_cast<int>(std::ranges::count_if(slots, &ContainerItemExpandableSlot::InventorySlot));
}

}  // namespace ui::containers
