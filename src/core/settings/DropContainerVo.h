#pragma once

#include <string>
#include <vector>

#include "core/settings/MayMiss.h"
#include "ecs/model/ObjectType.h"

namespace core::settings {

ENUM(EDropContainerType, Unlocked = 0, Locked = 1)

struct ItemCountAndChanceInDropContainer {
  ecs::ObjectType ItemType{};
  int Count = 0;
  float Weight = 0;
};
DESCRIBE(ItemCountAndChanceInDropContainer, ItemType, Count, Weight)

// What may lie in a crate. So many times something is drawn from its items.
struct DropContainerVo {
  std::string Name;
  EDropContainerType Type{};
  int MinItems = 0;
  int MaxItems = 0;
  int UnlockCoinPrice = 0;  // of a locked one
  std::vector<ItemCountAndChanceInDropContainer> Items;
};
MAY_MISS(DropContainerVo, Type, UnlockCoinPrice)
DESCRIBE(DropContainerVo, Name, Type, MinItems, MaxItems, UnlockCoinPrice, Items)

}  // namespace core::settings
