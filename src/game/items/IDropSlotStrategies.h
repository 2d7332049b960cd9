#pragma once

#include <memory>

#include "ecs/model/EEquipmentType.h"
#include "game/items/IDropSlotStrategy.h"

namespace game::items {

// The rules of each kind of slot, for the window that owns it:
//   CreateDropContainerSlot(action, container, item, index, strategies.ForContainer());
class IDropSlotStrategies {
 public:
  virtual ~IDropSlotStrategies() = default;
  virtual std::shared_ptr<IDropSlotStrategy> ForContainer() const = 0;
  virtual std::shared_ptr<IDropSlotStrategy> ForEquipment(ecs::EEquipmentType type) const = 0;
  virtual std::shared_ptr<IDropSlotStrategy> ForFuel() const = 0;
};

}  // namespace game::items
