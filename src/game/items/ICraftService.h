#pragma once

#include "core/proxies/MarksOfCalls.h"
#include "game/items/CraftResponse.h"
#include "game/items/CraftSignals.h"

namespace game::items {

// Starts and ends crafts in the slots of a station. For a press of the player make a Craft request instead:
// that also offers him what is missing.
class ICraftService {
 public:
  virtual ~ICraftService() = default;

  // Starts a craft in a free slot. Takes no ingredients: that is up to the caller.
  CALL_MARKS({.For = ReportEvent, .Key = "craft_item_instant"})
  virtual CraftResponse InstantCraft(ecs::Uid stationUid, ecs::ObjectType craftedItemType,
                                     ecs::CompleteActionSourceType sourceType, int price) = 0;
  // Changes nothing and fails when an ingredient or a free slot is missing.
  CALL_MARKS({.For = ReportEvent, .Key = "craft_item"})
  virtual CraftResponse Craft(ecs::Uid stationUid, ecs::ObjectType craftedItemType) = 0;
  // Ends the craft that is under way in the slot. It takes no coins.
  virtual signals::SpeedUpCraftingItemResponse SpeedUpItem(
      ecs::Uid craftingSlotUid, ecs::CompleteActionSourceType completeActionSourceType) = 0;
  // Requests that the product is put on or added to the player's bag. The slot is free when that has
  // happened.
  virtual void TakeItem(ecs::Uid craftingSlotUid) = 0;

  virtual bool HasFreeCraftingSlot(ecs::Uid stationUid) = 0;
  virtual ecs::Uid GetFreeCraftingSlot(ecs::Uid stationUid) = 0;  // Uid::Empty when there is none
  virtual std::optional<ecs::Uid> GetLockedCraftingSlot(ecs::Uid stationUid) = 0;
};

}  // namespace game::items
