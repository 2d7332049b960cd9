#pragma once

#include "engine/compose/Driven.h"
#include "engine/compose/SignalBus.h"
#include "game/items/IDropSlotStrategies.h"
#include "ui/containers/InventoryView.h"
#include "ui/framework/UiController.h"
#include "ui/fuel/FuelBurnerView.h"
#include "ui/offers/ActionForAdHandler.h"

namespace ecs {
class ActionContext;
}

namespace ui::fuel {

// Lets the player put fuel into the burner. His bag is shown beside it, with the fuel that each stack is
// worth.
class FuelBurnerViewController : public UiController<FuelBurnerView>, public engine::compose::IInitializable {
 public:
  FuelBurnerViewController(FuelBurnerView& view, ecs::GameContext& game, ecs::ActionContext& action,
                           const game::items::IDropSlotStrategies& rules, containers::InventoryView& bag,
                           core::IRewardVideoService& adverts, engine::compose::SignalBus& signals)
      : UiController(view),
        _game(game),
        _action(action),
        _rules(rules),
        _bag(bag),
        _halfOfMaxFuel(adverts),
        _signals(signals) {}

  void Initialize() override;
  // For a button that fills half of the burner for an advert. The panel has none yet.
  void OfferHalfOfMaxFuel(engine::canvas::Button& button, offers::ActionForAdHandler::Action fill);

 protected:
  void OnShow() override;
  void OnHide() override;

 private:
  void LinkSlots();
  void ListenTo(LinkableFuelSlotView& slot, int index);
  void ShowFuelInBag(bool isShown);

  ecs::GameContext& _game;
  ecs::ActionContext& _action;
  const game::items::IDropSlotStrategies& _rules;
  containers::InventoryView& _bag;
  offers::ActionForAdHandler _halfOfMaxFuel;
  engine::compose::SignalBus& _signals;
  ecs::Uid _burner = ecs::Uid::Empty;
  engine::Subscription _opening;
  engine::Subscription _filling;
  engine::streams::Subscriptions _slots;
};

}  // namespace ui::fuel
