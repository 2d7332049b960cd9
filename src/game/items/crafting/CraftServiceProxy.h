#pragma once

#include "core/proxies/CallProxy.h"
#include "game/items/ICraftService.h"

namespace game::items {

// Announces each call, for those who count what the player makes.
class CraftServiceProxy final : public ICraftService, private core::proxies::CallProxy<ICraftService> {
 public:
  using CallProxy::CallProxy;

  // Every method of the interface is forwarded by hand, so a new one needs an override here and a
  // description in the source file.
  CraftResponse InstantCraft(ecs::Uid stationUid, ecs::ObjectType craftedItemType,
                             ecs::CompleteActionSourceType sourceType, int price) override;
  CraftResponse Craft(ecs::Uid stationUid, ecs::ObjectType craftedItemType) override;
  signals::SpeedUpCraftingItemResponse SpeedUpItem(
      ecs::Uid craftingSlotUid, ecs::CompleteActionSourceType completeActionSourceType) override;
  void TakeItem(ecs::Uid craftingSlotUid) override;
  bool HasFreeCraftingSlot(ecs::Uid stationUid) override;
  ecs::Uid GetFreeCraftingSlot(ecs::Uid stationUid) override;
  std::optional<ecs::Uid> GetLockedCraftingSlot(ecs::Uid stationUid) override;
};

}  // namespace game::items
