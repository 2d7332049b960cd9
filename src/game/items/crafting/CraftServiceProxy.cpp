/*
 * Passes each call of the craft service through the shared proxy. A method gives Call three
 * things: a constant that describes the operation, the member of ICraftService to call, and its
 * own arguments. The descriptions hold the name of the method, the names of its parameters, and
 * marks for what should be done about the call.
 */
#include "game/items/crafting/CraftServiceProxy.h"

#include "core/proxies/MarksOfCalls.h"

namespace game::items {
namespace {

using engine::describe::Operation;
using namespace core::proxies::marks;

// The names are plain strings that the compiler does not compare with the interface. After a
// parameter is renamed, added or moved there, the list here must be changed by hand, in the same
// order. The two calls that start a craft carry a ReportEvent mark, each with a key of its own.
const Operation InstantCraftMethod{"InstantCraft",
                                   {"stationUid", "craftedItemType", "sourceType", "price"},
                                   {{.For = ReportEvent, .Key = "craft_item_instant"}}};
const Operation CraftMethod{
    "Craft", {"stationUid", "craftedItemType"}, {{.For = ReportEvent, .Key = "craft_item"}}};
// From here on the descriptions have no marks, only names.
const Operation SpeedUpItemMethod{"SpeedUpItem", {"craftingSlotUid", "completeActionSourceType"}};
const Operation TakeItemMethod{"TakeItem", {"craftingSlotUid"}};
const Operation HasFreeCraftingSlotMethod{"HasFreeCraftingSlot", {"stationUid"}};
const Operation GetFreeCraftingSlotMethod{"GetFreeCraftingSlot", {"stationUid"}};
const Operation GetLockedCraftingSlotMethod{"GetLockedCraftingSlot", {"stationUid"}};

}  // namespace

CraftResponse CraftServiceProxy::InstantCraft(ecs::Uid stationUid, ecs::ObjectType craftedItemType,
                                              ecs::CompleteActionSourceType sourceType, int price) {
  // The arguments stand in the same order as the names in the description.
  return Call(InstantCraftMethod, &ICraftService::InstantCraft, stationUid, craftedItemType, sourceType,
              price);
}
CraftResponse CraftServiceProxy::Craft(ecs::Uid stationUid, ecs::ObjectType craftedItemType) {
  return Call(CraftMethod, &ICraftService::Craft, stationUid, craftedItemType);
}
signals::SpeedUpCraftingItemResponse CraftServiceProxy::SpeedUpItem(
    ecs::Uid craftingSlotUid, ecs::CompleteActionSourceType completeActionSourceType) {
  return Call(SpeedUpItemMethod, &ICraftService::SpeedUpItem, craftingSlotUid, completeActionSourceType);
}
void CraftServiceProxy::TakeItem(ecs::Uid craftingSlotUid) {
  Call(TakeItemMethod, &ICraftService::TakeItem, craftingSlotUid);
}
bool CraftServiceProxy::HasFreeCraftingSlot(ecs::Uid stationUid) {
  return Call(HasFreeCraftingSlotMethod, &ICraftService::HasFreeCraftingSlot, stationUid);
}
ecs::Uid CraftServiceProxy::GetFreeCraftingSlot(ecs::Uid stationUid) {
  return Call(GetFreeCraftingSlotMethod, &ICraftService::GetFreeCraftingSlot, stationUid);
}
std::optional<ecs::Uid> CraftServiceProxy::GetLockedCraftingSlot(ecs::Uid stationUid) {
  return Call(GetLockedCraftingSlotMethod, &ICraftService::GetLockedCraftingSlot, stationUid);
}

}  // namespace game::items
