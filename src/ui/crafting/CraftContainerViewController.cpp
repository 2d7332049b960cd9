#include "ui/crafting/CraftContainerViewController.h"

#include <algorithm>

namespace ui::crafting {

void CraftContainerViewController::Open(ecs::Uid stationUid, ecs::StationType stationType) {
  _stationType = stationType;
  _start.SetStation(stationUid);
  const std::vector<ecs::ItemVo> products = _receiptService.GetAllItemsForStation(stationType);
  const int atLeast = stationType == ecs::StationType::Regular ? 10 : 5;
  AContainerViewController::Open(products, std::max(atLeast, static_cast<int>(products.size())));
  if (!products.empty()) SlotSelect(*_view.Items.GetItems().front());
}

void CraftContainerViewController::OnHide() {
  AContainerViewController::OnHide();
  _start.Close();
}

void CraftContainerViewController::SlotSelect(containers::ContainerItemView& cell) {
  const ecs::ObjectType product = cell.ObjectType;
  if (product == ecs::ObjectType::None) return;
  AContainerViewController::SlotSelect(cell);
  _start.Open(_receiptService.GetIncomeObjects(_stationType, product),
              {product, _receiptService.GetCount(product, _stationType)},
              _receiptService.GetProcessTimeS(product, _stationType));
}

}  // namespace ui::crafting
