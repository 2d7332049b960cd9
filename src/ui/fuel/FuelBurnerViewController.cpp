/*
 * Opens the burner window for a station and connects its panel to the game's entities. The station
 * signal stores the burner's uid and asks for the window; OnShow links the view and its slots to
 * that burner, and OnHide undoes this. Drops, unlocking and the fill button do not alter the
 * burner here but are handed on as actions.
 */
#include "ui/fuel/FuelBurnerViewController.h"

#include "core/signals/GameWindows.h"
#include "core/signals/WindowSignals.h"
#include "ecs/model/ActionContext.h"
#include "ecs/model/action/AddFuelItemsFromContainerToConsumer.h"
#include "ecs/model/action/UnlockFuelSlot.h"
#include "ecs/model/common/Index.h"
#include "ecs/model/common/Uid.h"
#include "engine/base/Errors.h"
#include "game/items/ActionExtensions.h"
#include "game/items/CraftSignals.h"

namespace ui::fuel {

void FuelBurnerViewController::Initialize() {
  _opening = _signals.On<signals::SignalShowStation>([this](const signals::SignalShowStation& station) {
    if (station.StationType != ecs::StationType::FuelBurner) return;
    // Stored before the window is asked for, since OnShow looks the burner up by this uid.
    _burner = station.StationUid;
    _signals.Fire(signals::SignalOpenWindow::Build<windows::FuelBurnerWindow>());
  });
  _filling = View.ButtonAddItemsAsFuel->Clicked().On([this] {
    _action.CreateEntity().AddAddFuelItemsFromContainerToConsumer(_game.inventoryEntity()->uid().Value,
                                                                  _game.balloonEntity()->uid().Value);
  });
}

void FuelBurnerViewController::OfferHalfOfMaxFuel(engine::canvas::Button& button,
                                                  offers::ActionForAdHandler::Action fill) {
  _halfOfMaxFuel.Initialize(button);
  _halfOfMaxFuel.Configure(
      std::move(fill), [] {}, "FuelBurner_AddHalfOfMaxFuel");
}

void FuelBurnerViewController::OnShow() {
  if (ecs::GameEntity* burner = _game.GetEntityWithUid(_burner)) {
    View.LinkTo(*burner);
    LinkSlots();
  }
  // The bag's slots are marked next, so its panel must be showing before this one.
  if (!_bag.IsShow()) throw engine::Error("[FuelBurnerViewController] No ILinkableContainerView");
  ShowFuelInBag(true);
}

void FuelBurnerViewController::OnHide() {
  _slots.Clear();
  View.Unlink();
  ShowFuelInBag(false);
}

void FuelBurnerViewController::LinkSlots() {
  const auto slots = _game.GetEntitiesWithInContainer(_burner);
  // Resizing can create and destroy rows, so it comes before any row is linked or listened to.
  View.FuelSlotItems.Resize(slots.Count());
  const std::vector<LinkableFuelSlotView*>& views = View.FuelSlotItems.GetItems();
  const int count = static_cast<int>(views.size());
  for (ecs::GameEntity& slot : slots) {
    // Slot indexes count from 1 and rows from 0, so index 3 goes to views[2]. With 4 rows, indexes
    // 0 and 5 are passed over.
    const int index = slot.index().Value - 1;
    if (index >= 0 && index < count) views[index]->LinkTo(slot);
  }
  for (int i = 0; i < count; ++i) ListenTo(*views[i], i);
}

void FuelBurnerViewController::ListenTo(LinkableFuelSlotView& slot, int index) {
  _slots.Add(slot.SubscribeDrop([this, &slot, index] {
    // The slot's uid is read when something is dropped, not when subscribing; the index passed on
    // is the row's, counted from 0.
    game::items::CreateDropContainerSlot(_action, _burner, slot.EntityUid(), index, _rules.ForFuel());
  }));
  _slots.Add(slot.ButtonUnlock->Clicked().On(
      [this, &slot] { _action.CreateEntity().AddUnlockFuelSlot(slot.EntityUid(), "", nullptr); }));
}

void FuelBurnerViewController::ShowFuelInBag(bool isShown) {
  for (containers::LinkableItemSlot* slot : _bag.GetItems()) slot->SetShowFuel(isShown);
}

}  // namespace ui::fuel
