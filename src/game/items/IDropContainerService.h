#pragma once

#include <vector>

#include "core/settings/DropContainerVo.h"
#include "ecs/model/Uid.h"

namespace game::items {

// A stack that somebody is about to make.
struct ItemData {
  ecs::Uid Uid;
  ecs::ObjectType ObjectType{};
  int Count = 0;
  ecs::Uid ContainerUid;
  int Capacity = 0;
  int Index = 0;
  ecs::Uid OwnerUid;
};

struct DropContainerContent {
  core::settings::EDropContainerType Type{};
  int UnlockCoinPrice = 0;
  std::vector<ItemData> Items;
};

// Draws what a crate holds. Room and size of the slots are for those who make the stacks.
class IDropContainerService {
 public:
  virtual ~IDropContainerService() = default;
  virtual DropContainerContent GenerateItemsForDropContainer(ecs::Uid dropContainer, int capacity,
                                                             int maxItemCountInOneSlot) = 0;
  virtual DropContainerContent GenerateItemsForDropContainer(ecs::Uid dropContainer,
                                                             const core::settings::DropContainerVo& kind,
                                                             int capacity, int maxItemCountInOneSlot) = 0;
};

}  // namespace game::items
