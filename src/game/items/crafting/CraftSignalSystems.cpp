/*
 * Turns craft signals into what the player sees. The start and the end of work in a slot both lead
 * to the same recount of the station's slots, which switches its view on or off. A craft that
 * lacks ingredients becomes an offer, worked out from the recipe and from what the bag holds.
 */
#include "game/items/crafting/CraftSignalSystems.h"

#include "ecs/model/GameContext.h"
#include "ecs/model/common/Link.h"
#include "ecs/model/common/Uid.h"
#include "ecs/model/game/InContainer.h"
#include "ecs/model/game/Station.h"
#include "game/interaction/views/StationView.h"

namespace game::items {
namespace {

// Lets the station of this slot smoke and clatter while any of its slots is working.
void ShowWork(ecs::GameContext& game, ecs::Uid craftingSlotUid) {
  const ecs::GameEntity* slot = game.GetEntityWithUid(craftingSlotUid);
  // The slot or its station may be gone by now, and a station may have no view or one of another
  // kind. Then there is nothing to show.
  const ecs::GameEntity* station = slot ? game.GetEntityWithUid(slot->inContainer().Uid) : nullptr;
  if (!station || !station->hasLink()) return;
  auto* view = dynamic_cast<interaction::StationView*>(station->link().View);
  if (!view) return;
  // All slots are asked, not just the one that was signalled: when one of two working slots ends,
  // the station has to go on smoking.
  bool isWorking = false;
  for (const ecs::GameEntity& other : game.GetEntitiesWithInContainer(slot->inContainer().Uid))
    isWorking |= other.isInProcessing();
  view->SetInProcess(isWorking);
}

}  // namespace

void SignalCraftingSlotProcessingStartSystem::CarryOut(const Request& start) {
  ShowWork(_game, start.CraftingSlotUid);
}

void SignalCraftingSlotProcessingOverSystem::CarryOut(const Request& end) {
  ShowWork(_game, end.CraftingSlotUid);
}

ecs::FrictionlessCraftRequest SignalFrictionlessCraftSystem::MakeOffer(const ecs::CraftRequest& craft) {
  const ecs::StationType station = _game.GetEntityWithUid(craft.StationUid)->station().Type;
  const ecs::Uid inventory = _game.inventoryEntity()->uid().Value;
  ecs::FrictionlessCraftRequest offer{
      .StationUid = craft.StationUid,
      .CraftItemType = craft.CraftItemType,
      .InitialCraftCount = _receiptService.GetCount(craft.CraftItemType, station),
      .AddedCountForAd = _receiptService.GetWatchAdToEquivalent(craft.CraftItemType, station),
      .ExecuteAction = craft.ExecuteAction};
  for (const ecs::ItemVo& needed : _receiptService.GetIncomeObjects(station, craft.CraftItemType)) {
    const int held = _containerService.GetCurrentItemCountInContainerByType(needed.Type, inventory);
    // With 5 needed and 3 held, 3 are listed for removal, the ingredient is listed as lacking, and
    // the missing 2 are added to the price. With 7 held, 5 are listed for removal and the price
    // stays the same. With none held, nothing is listed for removal and all 5 are priced.
    const int taken = std::min(held, needed.Count);
    if (taken > 0) offer.ItemsToRemove.push_back({needed.Type, taken});
    if (held >= needed.Count) continue;
    offer.LackingItems.push_back({needed.Type, needed.Count, held});
    offer.CoinsPrice += _objects.GetObject(needed.Type).CoinsEquivalentPerOne * (needed.Count - held);
  }
  return offer;
}

}  // namespace game::items
