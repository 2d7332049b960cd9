#pragma once

#include "game/items/IReceiptService.h"
#include "ui/containers/AContainerViewController.h"
#include "ui/crafting/CraftContainerView.h"
#include "ui/crafting/CraftStartViewController.h"

namespace ui::crafting {

// Lays out the recipes of a station. The chosen one stands in the panel beside them.
class CraftContainerViewController : public containers::AContainerViewController {
 public:
  CraftContainerViewController(CraftContainerView& view,
                               std::unique_ptr<containers::ItemNameInfoViewHandler> itemName,
                               const game::items::IReceiptService& receiptService,
                               CraftStartViewController& start)
      : AContainerViewController(view, std::move(itemName)),
        _view(view),
        _receiptService(receiptService),
        _start(start) {}

  void Open(ecs::Uid stationUid, ecs::StationType stationType);  // before its window opens

 protected:
  void OnHide() override;
  void SlotSelect(containers::ContainerItemView& cell) override;

 private:
  CraftContainerView& _view;
  const game::items::IReceiptService& _receiptService;
  CraftStartViewController& _start;
  ecs::StationType _stationType{};
};

class FurnitureCraftContainerViewController : public CraftContainerViewController {
 public:
  FurnitureCraftContainerViewController(FurnitureCraftContainerView& view,
                                        std::unique_ptr<containers::ItemNameInfoViewHandler> itemName,
                                        const game::items::IReceiptService& receiptService,
                                        FurnitureCraftStartViewController& start)
      : CraftContainerViewController(view, std::move(itemName), receiptService, start) {}
};

}  // namespace ui::crafting
