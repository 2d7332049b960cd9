/*
 * Declares the link between the station signal and the craft windows. It owns no panel: it holds
 * references to the controllers, which must outlive it, and passes each station on to those that
 * suit its type.
 */
#pragma once

#include "engine/compose/Driven.h"
#include "engine/compose/SignalBus.h"
#include "game/items/CraftSignals.h"
#include "ui/containers/EquipmentViewController.h"
#include "ui/crafting/CraftContainerViewController.h"
#include "ui/crafting/CraftSlotsViewController.h"

namespace ui::crafting {

// Opens the window of a station in which the player makes things, or that of his bare hands.
class CraftWindows : public engine::compose::IInitializable {
 public:
  CraftWindows(CraftContainerViewController& recipes, CraftSlotsViewController& slots,
               FurnitureCraftContainerViewController& byHand,
               const containers::EquipmentViewController& equipment, engine::compose::SignalBus& signals)
      : _recipes(recipes), _slots(slots), _byHand(byHand), _equipment(equipment), _signals(signals) {}

  // No station signal is heard before this has run.
  void Initialize() override;

 private:
  void Open(const signals::SignalShowStation& station);

  CraftContainerViewController& _recipes;
  CraftSlotsViewController& _slots;
  // Used for the Regular type alone; other types that get here go to the recipes and slots above.
  FurnitureCraftContainerViewController& _byHand;
  // Never called, only named by its address in the signal that closes its window.
  const containers::EquipmentViewController& _equipment;
  engine::compose::SignalBus& _signals;
  engine::Subscription _opening;
};

}  // namespace ui::crafting
