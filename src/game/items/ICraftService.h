#pragma once

#include "game/items/CraftResponse.h"
#include "game/items/CraftSignals.h"

namespace game::items {

// What happens in the slots of a station. To craft for the player, make a Craft request instead: that also
// offers him what he lacks.
class ICraftService {
 public:
  virtual ~ICraftService() = default;

  // Fills a free slot and takes no ingredients: somebody has seen to that.
  virtual CraftResponse InstantCraft(ecs::Uid stationUid, ecs::ObjectType craftedItemType,
                                     ecs::CompleteActionSourceType sourceType, int price) = 0;
  // Changes nothing and fails when an ingredient or a free slot is missing.
  virtual CraftResponse Craft(ecs::Uid stationUid, ecs::ObjectType craftedItemType) = 0;
  // Ends the craft that is under way in the slot. It takes no coins.
  virtual signals::SpeedUpCraftingItemResponse SpeedUpItem(
      ecs::Uid craftingSlotUid, ecs::CompleteActionSourceType completeActionSourceType) = 0;
  // Puts the product on the player or into his bag. The slot is free once it has arrived.
  virtual void TakeItem(ecs::Uid craftingSlotUid) = 0;

  virtual bool HasFreeCraftingSlot(ecs::Uid stationUid) = 0;
  virtual ecs::Uid GetFreeCraftingSlot(ecs::Uid stationUid) = 0;  // Uid::Empty when there is none
  virtual std::optional<ecs::Uid> GetLockedCraftingSlot(ecs::Uid stationUid) = 0;
};

}  // namespace game::items
