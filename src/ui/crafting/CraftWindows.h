#pragma once

#include "engine/compose/SignalBus.h"
#include "ui/crafting/CraftContainerViewController.h"
#include "ui/crafting/CraftSlotsViewController.h"
#include "ui/crafting/FrictionlessCraftViewController.h"
#include "ui/crafting/ICraftWindows.h"

namespace ui::crafting {

// Fills the panels of a window and opens it.
class CraftWindows : public ICraftWindows {
 public:
  CraftWindows(CraftContainerViewController& recipes, CraftSlotsViewController& slots,
               FurnitureCraftContainerViewController& byHand, FrictionlessCraftViewController& offer,
               engine::compose::SignalBus& signals)
      : _recipes(recipes), _slots(slots), _byHand(byHand), _offer(offer), _signals(signals) {}

  void Open(ecs::Uid stationUid, ecs::StationType stationType) override;
  void OpenOffer(ecs::FrictionlessCraftRequest offer) override;

 private:
  CraftContainerViewController& _recipes;
  CraftSlotsViewController& _slots;
  FurnitureCraftContainerViewController& _byHand;
  FrictionlessCraftViewController& _offer;
  engine::compose::SignalBus& _signals;
};

}  // namespace ui::crafting
