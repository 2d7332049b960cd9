#pragma once

#include "ecs/model/ObjectType.h"
#include "ecs/model/Uid.h"

namespace game::items {

// What lies in bags, chests and crates.
class IContainerService {
 public:
  virtual ~IContainerService() = default;
  virtual bool CanAddItem(ecs::ObjectType objectType, int count, ecs::Uid containerUid) = 0;
};

}  // namespace game::items
