/*
 * Describes a crate's content as plain data, before its stacks are entities.
 * IDropContainerSpawnService::Spawn takes such a content and makes the crate from it.
 */
#pragma once

#include <vector>

#include "core/settings/DropContainerVo.h"
#include "ecs/model/Uid.h"

namespace game::items {

// Describes a stack that is yet to be made.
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
  // One entry for each stack. Spawn makes a slot for each, so three entries give a crate with
  // three slots.
  std::vector<ItemData> Items;
};

// Draws by chance what a crate holds.
class IDropContainerService {
 public:
  virtual ~IDropContainerService() = default;
  virtual DropContainerContent GenerateItemsForDropContainer(ecs::Uid dropContainer, int capacity,
                                                             int maxItemCountInOneSlot) = 0;
  // Here the caller chooses the kind of crate; the overload above gets only its Uid to go by.
  virtual DropContainerContent GenerateItemsForDropContainer(ecs::Uid dropContainer,
                                                             const core::settings::DropContainerVo& kind,
                                                             int capacity, int maxItemCountInOneSlot) = 0;
};

}  // namespace game::items
