#pragma once

#include <functional>
#include <optional>

#include "ecs/model/ItemSources.h"
#include "ecs/model/ObjectType.h"
#include "ecs/model/Uid.h"

namespace ecs {

struct AddItemToContainerData {
  ecs::ObjectType ObjectType{};
  int Count = 0;  // 0 asks for nothing, and nothing is called
  Uid ContainerUid;
  std::optional<ItemToContainerSource> Source;
  std::function<void(Uid)> SuccessAction;  // with the last stack that was made or filled up
  std::function<void()> FailAction;
  std::optional<int> MaxItemCountInSlot;  // where new stacks may be larger or smaller than usual
  std::optional<int> SlotIndex;           // where new stacks may lie in this slot only
};

}  // namespace ecs
