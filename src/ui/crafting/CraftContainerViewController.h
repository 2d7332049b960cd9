/*
 * Declares the controller that joins the recipe grid of a station to the panel that starts a
 * craft. The public call fills the grid for one station type; after that, presses on cells and
 * changes in containers drive it until it is hidden. A second class runs the same logic on the
 * view and start panel for crafts by hand.
 */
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
                               CraftStartViewController& start, engine::compose::SignalBus& signals)
      : AContainerViewController(view, std::move(itemName)),
        _view(view),
        _receiptService(receiptService),
        _start(start),
        _signals(signals) {}

  void Open(ecs::Uid stationUid, ecs::StationType stationType);  // before its window opens

 protected:
  void OnHide() override;
  // Also called by Open for the first cell, so a recipe is on show without a press. It reads the
  // station type, which Open must have stored by then.
  void SlotSelect(containers::ContainerItemView& cell) override;

 private:
  void FadeWhatLacksSomething();

  CraftContainerView& _view;
  const game::items::IReceiptService& _receiptService;
  CraftStartViewController& _start;
  engine::compose::SignalBus& _signals;
  // Set by Open and part of each recipe lookup afterwards, since ingredients, count and time are
  // asked for by product and station type together.
  ecs::StationType _stationType{};
  // Filled in Open and emptied in OnHide, so the fading is not recomputed while the grid is
  // hidden.
  engine::streams::Subscriptions _bagChanges;
};

// Adds no behaviour. Its constructor takes the view and start panel types for crafts by hand, so
// the two sets cannot be mixed up where they are passed in.
class FurnitureCraftContainerViewController : public CraftContainerViewController {
 public:
  FurnitureCraftContainerViewController(FurnitureCraftContainerView& view,
                                        std::unique_ptr<containers::ItemNameInfoViewHandler> itemName,
                                        const game::items::IReceiptService& receiptService,
                                        FurnitureCraftStartViewController& start,
                                        engine::compose::SignalBus& signals)
      : CraftContainerViewController(view, std::move(itemName), receiptService, start, signals) {}
};

}  // namespace ui::crafting
