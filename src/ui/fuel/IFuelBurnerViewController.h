#pragma once

#include "ecs/model/Uid.h"

namespace ui::fuel {

class IFuelBurnerViewController {
 public:
  virtual ~IFuelBurnerViewController() = default;
  virtual void SetFuelBurnerUid(ecs::Uid fuelBurnerUid) = 0;  // before its window opens
};

}  // namespace ui::fuel
