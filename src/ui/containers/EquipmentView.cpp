#include "ui/containers/EquipmentView.h"

#include "engine/base/Errors.h"

namespace ui::containers {

// The panel's file says where on the screen each slot stands, the settings which one it is.
void EquipmentView::OnCreated() {
  Items.Configure([this](const EquipmentItemSlot& slot) { return _slots.GetIndex(slot.EquipmentType); });
}

EquipmentSlotInfo EquipmentView::GetItem(ecs::EEquipmentType equipmentType) const {
  const std::vector<EquipmentItemSlot*>& slots = Items.GetItems();
  for (std::size_t i = 0; i < slots.size(); ++i)
    if (slots[i]->EquipmentType == equipmentType) return {static_cast<int>(i), slots[i]};
  throw engine::Error("[EquipmentView] No slot with type: " + std::string(engine::NameOf(equipmentType)));
}

}  // namespace ui::containers
