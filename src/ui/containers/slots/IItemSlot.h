#pragma once

#include "ecs/model/ObjectType.h"
#include "ecs/model/Uid.h"

namespace ui::containers {

// What a slot shows.
class IItemSlot {
 public:
  virtual ~IItemSlot() = default;
  virtual ecs::Uid EntityUid() const = 0;  // the stack that it shows, or Uid::Empty
  virtual ecs::ObjectType ObjectType() const = 0;
  virtual int Count() const = 0;
};

class IItemSlotGetter {
 public:
  virtual ~IItemSlotGetter() = default;
  virtual const IItemSlot* ItemSlot() const = 0;  // the selected one of a window, or null
};

}  // namespace ui::containers
