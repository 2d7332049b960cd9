#pragma once

#include "ecs/model/Uid.h"

namespace ui::containers {

class IChestViewController {
 public:
  virtual ~IChestViewController() = default;
  virtual void SetChestUid(ecs::Uid uid) = 0;  // before its window opens
};

}  // namespace ui::containers
