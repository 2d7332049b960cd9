/*
 * Swaps outline and icon: Reset shows the outline once the base has hidden the icon, and a new
 * type hides it again.
 */
#include "ui/containers/slots/EquipmentItemSlot.h"

namespace ui::containers {

void EquipmentItemSlot::Reset() {
  LinkableItemSlot::Reset();
  EmptyIcon->SetActive(true);
}

void EquipmentItemSlot::SetObjectType(ecs::ObjectType type) {
  LinkableItemSlot::SetObjectType(type);
  EmptyIcon->SetActive(false);
}

}  // namespace ui::containers
