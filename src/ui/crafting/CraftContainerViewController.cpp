/*
 * Fills a grid with the products of one station type and fades the icon of each product for which
 * the bag lacks ingredients. Choosing a cell hands its recipe, amount and duration to the start
 * panel, which does the crafting. From opening until hiding, container signals recompute the
 * fading; hiding also empties the start panel.
 */
#include "ui/crafting/CraftContainerViewController.h"

#include <algorithm>

#include "ecs/model/ContainerSignals.h"

namespace ui::crafting {

void CraftContainerViewController::Open(ecs::Uid stationUid, ecs::StationType stationType) {
  _stationType = stationType;
  _start.SetStation(stationUid);
  const std::vector<ecs::ItemVo> products = _receiptService.GetAllItemsForStation(stationType);
  const int atLeast = stationType == ecs::StationType::Regular ? 10 : 5;
  // Pads the number of cells to a minimum: 3 products give 10 for Regular and 5 for other types,
  // while 12 products give 12 for both.
  AContainerViewController::Open(products, std::max(atLeast, static_cast<int>(products.size())));
  if (!products.empty()) SlotSelect(*_view.Items.GetItems().front());

  FadeWhatLacksSomething();
  // Drops the subscriptions of an earlier opening, so that opening twice without hiding does not
  // run the fading twice per signal.
  _bagChanges.Clear();
  _bagChanges.Add(
      _signals.On<signals::SignalAddItemInContainer>([this](const auto&) { FadeWhatLacksSomething(); }));
  _bagChanges.Add(
      _signals.On<signals::SignalRemoveItemFromContainer>([this](const auto&) { FadeWhatLacksSomething(); }));
}

void CraftContainerViewController::FadeWhatLacksSomething() {
  constexpr float Faded = 0.5f;
  for (const containers::ContainerItemView* cell : _view.Items.GetItems()) {
    const ecs::ObjectType product = cell->ObjectType;
    if (_receiptService.GetCount(product, _stationType) < 0) continue;  // an empty cell, or a by-product
    const bool hasAll = _start.HasAll(_receiptService.GetIncomeObjects(_stationType, product));
    cell->ImageIcon->Color.A = hasAll ? 1 : Faded;
  }
}

void CraftContainerViewController::OnHide() {
  AContainerViewController::OnHide();
  _start.Close();
  _bagChanges.Clear();
}

void CraftContainerViewController::SlotSelect(containers::ContainerItemView& cell) {
  const ecs::ObjectType product = cell.ObjectType;
  // A press on an empty cell leaves the former choice and its recipe in place.
  if (product == ecs::ObjectType::None) return;
  AContainerViewController::SlotSelect(cell);
  _start.Open(_receiptService.GetIncomeObjects(_stationType, product),
              {product, _receiptService.GetCount(product, _stationType)},
              _receiptService.GetProcessTimeS(product, _stationType));
}

}  // namespace ui::crafting
