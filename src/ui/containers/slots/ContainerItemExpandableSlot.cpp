#include "ui/containers/slots/ContainerItemExpandableSlot.h"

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
  if (_isInUse) DefaultImageFrame->SetActive(!isSelected);
  LinkableItemSlot::SetSelect(isSelected);
}

}  // namespace ui::containers
