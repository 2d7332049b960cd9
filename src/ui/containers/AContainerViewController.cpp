/*
 * Builds a panel with one cell for each place and lets a press on a filled cell move the mark and
 * show the item's name.
 */
#include "ui/containers/AContainerViewController.h"

namespace ui::containers {

void AContainerViewController::Open(const std::vector<ecs::ItemVo>& items, int capacity) {
  _itemName->Configure(*_view.ItemNameInfoView);
  _view.Items.Clear();
  for (int i = 0; i < capacity; ++i) {
    ContainerItemView& cell = _view.Items.Create();
    cell.Clear();
    // With a capacity of 5 and 3 items, cells 0 to 2 are filled and 3 and 4 stay blank.
    if (i < static_cast<int>(items.size())) cell.Fill(items[i].Type, [this, &cell] { SlotSelect(cell); });
  }
}

void AContainerViewController::SlotSelect(ContainerItemView& cell) {
  if (cell.ObjectType == ecs::ObjectType::None) return;
  for (ContainerItemView* other : _view.Items.GetItems()) other->ImageSelect->SetActive(other == &cell);
  _itemName->SetObjectType(cell.ObjectType);
}

}  // namespace ui::containers
