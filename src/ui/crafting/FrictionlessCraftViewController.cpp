#include "ui/crafting/FrictionlessCraftViewController.h"

#include "core/signals/WindowSignals.h"
#include "ecs/model/action/FrictionlessCraft.h"
#include "ecs/model/game/Coins.h"
#include "engine/base/Log.h"
#include "engine/base/NumberText.h"

namespace ui::crafting {
namespace {

std::string Pieces(int count) {
  return engine::ToText(count) + (count > 1 ? " pieces" : " piece");
}

}  // namespace

void FrictionlessCraftViewController::Initialize() {
  _heard.Add(View.ButtonClose->Clicked().On([this] { Close(); }));
  _heard.Add(View.CloseArea->Clicked().On([this] { Close(); }));
  _heard.Add(View.ButtonAddResourcesForCoins->Clicked().On(
      [this] { RequestCraft(ecs::CompleteActionSourceType::Coins); }));
  _heard.Add(View.ButtonAddResourcesForAd->Clicked().On(
      [this] { _adsService.Show(core::AdRequest::Create("FrictionlessCraft", this)); }));
}

void FrictionlessCraftViewController::Open(ecs::FrictionlessCraftRequest request) {
  _request = std::move(request);
  View.ResultItem->Sprite = _icons.Get(_request->CraftItemType);
  View.TextCoinsCount->SetText(engine::ToText(_request->CoinsPrice));
  View.TextItemCountForAds->SetText(Pieces(_request->AddedCountForAd));
  View.TextItemCountForCoins->SetText(Pieces(_request->InitialCraftCount));
  View.ButtonAddResourcesForCoins->Interactable = _game.playerEntity()->coins().Value >= _request->CoinsPrice;
  ShowLackingItems();
}

void FrictionlessCraftViewController::ShowLackingItems() {
  View.LackingItems.Clear();
  for (const ecs::LackingItem& item : _request->LackingItems) {
    containers::ContainerItemView& cell = View.LackingItems.Create();
    cell.ShowAmount(item.Type, "<size=25><color=#FF0000>" + engine::ToText(item.InventoryCount) +
                                   "</color></size>/" + engine::ToText(item.RequiredCount));
    cell.ImageSelect->SetActive(true);
  }
}

void FrictionlessCraftViewController::RequestCraft(ecs::CompleteActionSourceType how) {
  if (!_request) {
    engine::LogInfo("[FrictionlessCraftViewController] craft request is null");
    return;
  }
  _action.CreateEntity().AddFrictionlessCraft(*_request, how,
                                              [this] { _signals.Fire(signals::SignalBackWindow{}); });
}

// What he reads about it lies on this window, which therefore stays.
void FrictionlessCraftViewController::OnAdFail(bool networkOrHttpError) {
  if (!networkOrHttpError && _request)
    _action.CreateEntity().AddFrictionlessCraft(*_request, ecs::CompleteActionSourceType::Ads, nullptr);
}

void FrictionlessCraftViewController::Close() {
  _request.reset();
  _signals.Fire(signals::SignalBackWindow{});
}

}  // namespace ui::crafting
