/*
 * Links the slot entities of a station to rows of the view and turns presses on a row's buttons
 * into action entities that name its slot. Opening first undoes the earlier links and
 * subscriptions, then sizes, links and listens in that order.
 */
#include "ui/crafting/CraftSlotsViewController.h"

#include "ecs/model/action/SpeedUpCraftingItem.h"
#include "ecs/model/action/TakeCraftedItem.h"
#include "ecs/model/action/UnlockCraftingSlot.h"
#include "ecs/model/common/Index.h"

namespace ui::crafting {

void CraftSlotsViewController::Open(ecs::Uid stationUid) {
  OnHide();
  const auto slots = _game.GetEntitiesWithInContainer(stationUid);
  auto& rows = View.CollectionCraftSlotItems;
  rows.Resize(slots.Count());
  for (ecs::GameEntity& slot : slots) {
    // Slot indices count from 1 and rows from 0: with 3 slots, index 1 goes to row 0 and index 3
    // to row 2, while 0 or 4 would be passed over.
    const int index = slot.index().Value - 1;
    if (index >= 0 && index < rows.Count()) rows.GetItems()[index]->LinkTo(slot);
  }
  for (LinkableCraftSlotItemView* row : rows.GetItems()) ListenButtons(*row);
}

void CraftSlotsViewController::OnHide() {
  View.CollectionCraftSlotItems.UnlinkAll();
  _presses.Clear();
}

void CraftSlotsViewController::ListenButtons(LinkableCraftSlotItemView& slot) {
  _presses.Add(slot.ButtonUnlock->Clicked().On(
      [this, &slot] { _action.CreateEntity().AddUnlockCraftingSlot(slot.EntityUid(), nullptr); }));
  _presses.Add(slot.ButtonSpeedUp->Clicked().On(
      [this, &slot] { _action.CreateEntity().AddSpeedUpCraftingItem(slot.EntityUid()); }));
  _presses.Add(slot.ButtonTake->Clicked().On(
      [this, &slot] { _action.CreateEntity().AddTakeCraftedItem(slot.EntityUid()); }));
}

}  // namespace ui::crafting
