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

// Travels from step to step while items are added to a container.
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
