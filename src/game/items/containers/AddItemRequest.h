#pragma once

#include <optional>
#include <vector>

#include "core/services/ProcessorChain.h"
#include "ecs/model/ObjectType.h"
#include "game/items/AddItemResponse.h"

namespace ecs {
class GameEntity;
}

namespace game::items {

// What one step of adding items hands to the next.
struct AddItemRequest {
  ecs::ObjectType ObjectType{};
  int Count = 0;     // what is still to be placed
  int Capacity = 0;  // of new stacks
  ecs::Uid ContainerUid;
  std::optional<int> SpecificSlotIndex;
  std::vector<ecs::GameEntity*> AllItemsInContainerSortedByIndex;
  std::vector<int> EmptySlots;
};

using AddItemChain = core::ProcessorChain<AddItemRequest, AddItemResponse>;

}  // namespace game::items
