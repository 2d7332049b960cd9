#pragma once

#include "ecs/model/ActionContext.h"
#include "ecs/model/GameContext.h"
#include "ui/crafting/CraftSlotsView.h"
#include "ui/framework/UiController.h"

namespace ui::crafting {

// Shows the slots of a station while its window is open.
class CraftSlotsViewController : public UiController<CraftSlotsView> {
 public:
  CraftSlotsViewController(CraftSlotsView& view, ecs::GameContext& game, ecs::ActionContext& action)
      : UiController(view), _game(game), _action(action) {}

  void Open(ecs::Uid stationUid);  // before its window opens

 protected:
  void OnHide() override;

 private:
  void ListenButtons(LinkableCraftSlotItemView& slot);

  ecs::GameContext& _game;
  ecs::ActionContext& _action;
  engine::streams::Subscriptions _presses;
};

}  // namespace ui::crafting
