#pragma once

#include <functional>
#include <vector>

#include "ecs/model/ItemVo.h"
#include "ecs/model/Uid.h"

namespace ecs {

struct LackingItem {
  ObjectType Type{};
  int RequiredCount = 0;
  int InventoryCount = 0;
};
DESCRIBE(LackingItem, Type, RequiredCount, InventoryCount)

// The offer to craft although ingredients are missing: coins or an advert stand in for them.
struct FrictionlessCraftRequest {
  Uid StationUid;
  ObjectType CraftItemType{};
  int InitialCraftCount = 0;
  int AddedCountForAd = 0;
  std::vector<ItemVo> ItemsToRemove;  // what the inventory does hold
  std::vector<LackingItem> LackingItems;
  int CoinsPrice = 0;
  std::function<void()> ExecuteAction;
};

}  // namespace ecs
