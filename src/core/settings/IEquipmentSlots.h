#pragma once

#include "ecs/model/EEquipmentType.h"

namespace core::settings {

// Which slot of the player's equipment is for what.
class IEquipmentSlots {
 public:
  virtual ~IEquipmentSlots() = default;
  virtual int Count() const = 0;
  virtual bool Has(ecs::EEquipmentType type) const = 0;
  virtual int GetIndex(ecs::EEquipmentType type) const = 0;  // throws when there is no slot of that kind
};

}  // namespace core::settings
