#pragma once

#include "ui/containers/ExpandContainerHandler.h"
#include "ui/containers/InventoryView.h"

namespace ui::containers {

// The bag as it was before its slots had a plus: one more button makes it larger. No window shows it any
// more.
class ObsoleteInventoryView : public UiView, public IExpandView {
 public:
  Link<InventoryView> Inventory;
  Link<engine::canvas::Button> ButtonExpand;

  engine::canvas::Button& GetExpandButton() override { return *ButtonExpand; }
  int GetInventorySlots() const { return static_cast<int>(Inventory->GetItems().size()); }
};
DESCRIBE_FIELDS(ObsoleteInventoryView, Inventory, ButtonExpand)

}  // namespace ui::containers
