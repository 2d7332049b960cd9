#pragma once

#include <functional>

#include "ecs/model/ObjectType.h"
#include "ecs/model/Uid.h"

namespace ecs {

struct CraftRequest {
  Uid StationUid;
  ObjectType CraftItemType{};
  std::function<void()> ExecuteAction;  // once the craft has begun
};

}  // namespace ecs
