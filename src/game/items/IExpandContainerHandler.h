#pragma once

#include "ecs/model/Uid.h"

namespace game::items {

// Shows whether a container can grow, and hears when it has.
class IExpandContainerHandler {
 public:
  virtual ~IExpandContainerHandler() = default;
  virtual void InitExpandButtons() = 0;
  virtual ecs::Uid ContainerUid() const = 0;
};

}  // namespace game::items
