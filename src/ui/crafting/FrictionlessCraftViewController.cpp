/*
 * Runs an offer to craft in spite of missing ingredients. A signal brings the offer, which is
 * stored, drawn and then shown in its window. Coins lead straight to the craft request, while the
 * advert button leads there through the callbacks of the ads service. Sending the request or
 * closing the panel forgets the offer.
 */
#include "ui/crafting/FrictionlessCraftViewController.h"

#include "core/signals/GameWindows.h"
#include "core/signals/WindowSignals.h"
#include "ecs/model/action/FrictionlessCraft.h"
#include "ecs/model/game/Coins.h"
#include "engine/base/Log.h"
#include "engine/base/NumberText.h"
#include "game/items/CraftSignals.h"

namespace ui::crafting {
namespace {

// Gives "1 piece" for 1 and "3 pieces" for 3.
std::string Pieces(int count) {
  return engine::ToText(count) + (count > 1 ? " pieces" : " piece");
}

}  // namespace

void FrictionlessCraftViewController::Initialize() {
  _heard.Add(
      _signals.On<signals::SignalFrictionlessCraft>([this](const signals::SignalFrictionlessCraft& craft) {
        Open(craft.Offer);
        _signals.Fire(signals::SignalOpenWindow::Build<windows::FrictionlessCraftWindow>());
      }));
  _heard.Add(View.ButtonClose->Clicked().On([this] { Close(); }));
  _heard.Add(View.CloseArea->Clicked().On([this] { Close(); }));
  _heard.Add(View.ButtonAddResourcesForCoins->Clicked().On(
      [this] { RequestCraft(ecs::CompleteActionSourceType::Coins); }));
  // Passes itself as the listener, so the craft is requested from the advert's callbacks and not
  // from this press.
  _heard.Add(View.ButtonAddResourcesForAd->Clicked().On(
      [this] { _adsService.Show(core::AdRequest::Create("FrictionlessCraft", this)); }));
}

void FrictionlessCraftViewController::Open(ecs::FrictionlessCraftRequest request) {
  // Stored before anything is drawn, since CanPay and ShowLackingItems read it without checking
  // that it is there.
  _request = std::move(request);
  View.ResultItem->Sprite = _icons.Get(_request->CraftItemType);
  View.TextCoinsCount->SetText(engine::ToText(_request->CoinsPrice));
  // An added count of 0 means that no advert is offered: the text stays blank and the button
  // cannot be pressed.
  const bool isForAdvert = _request->AddedCountForAd > 0;
  View.TextItemCountForAds->SetText(isForAdvert ? Pieces(_request->AddedCountForAd) : "");
  View.TextItemCountForCoins->SetText(Pieces(_request->InitialCraftCount));
  View.ButtonAddResourcesForAd->Interactable = isForAdvert;
  View.ButtonAddResourcesForCoins->Interactable = CanPay();
  ShowLackingItems();
}

bool FrictionlessCraftViewController::CanPay() const {
  return _game.playerEntity()->coins().Value >= _request->CoinsPrice;
}

void FrictionlessCraftViewController::ShowLackingItems() {
  View.LackingItems.Clear();
  for (const ecs::LackingItem& item : _request->LackingItems) {
    containers::ContainerItemView& cell = View.LackingItems.Create();
    // With 1 held and 4 required, the text is a small red 1 followed by /4.
    cell.ShowAmount(item.Type, "<size=25><color=#FF0000>" + engine::ToText(item.InventoryCount) +
                                   "</color></size>/" + engine::ToText(item.RequiredCount));
    cell.ImageSelect->SetActive(true);
  }
}

void FrictionlessCraftViewController::RequestCraft(ecs::CompleteActionSourceType how) {
  // An advert callback can arrive after the panel has closed and its offer is gone; then there is
  // nothing to craft.
  if (!_request) {
    engine::LogInfo("[FrictionlessCraftViewController] craft request is null");
    return;
  }
  // Checked again at the press, because the button was set when the offer opened and the coins may
  // have changed since. The panel stays open if they no longer suffice.
  if (how == ecs::CompleteActionSourceType::Coins && !CanPay()) return;
  _action.CreateEntity().AddFrictionlessCraft(*_request, how, nullptr);
  // Comes after the action is created, because closing empties the request that the action is
  // built from.
  Close();
}

void FrictionlessCraftViewController::Close() {
  _request.reset();
  _signals.Fire(signals::SignalCloseWindowOf{this});
}

}  // namespace ui::crafting
