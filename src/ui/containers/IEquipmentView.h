#pragma once

#include "ecs/model/EEquipmentType.h"

namespace ui::containers {

class EquipmentItemSlot;

struct EquipmentSlotInfo {
  int Index = 0;
  EquipmentItemSlot* Value = nullptr;
};

// Finds the slot of the equipment for a kind of thing.
class IEquipmentView {
 public:
  virtual ~IEquipmentView() = default;
  // Throws when there is no slot of that kind.
  virtual EquipmentSlotInfo GetItem(ecs::EEquipmentType equipmentType) const = 0;
};

}  // namespace ui::containers
