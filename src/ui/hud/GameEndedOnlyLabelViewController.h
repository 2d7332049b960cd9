/*
 * Ties the revival to the label's visibility: showing the label starts a timer of ShowSec, which
 * asks for the revival through the action context.
 */
#pragma once

#include "engine/streams/Scheduler.h"
#include "ui/framework/UiController.h"
#include "ui/hud/GameEndedOnlyLabelView.h"

namespace ecs {
class ActionContext;
}

namespace ui::hud {

// Revives the player when the text has been shown for some seconds.
class GameEndedOnlyLabelViewController : public UiController<GameEndedOnlyLabelView> {
 public:
  GameEndedOnlyLabelViewController(GameEndedOnlyLabelView& view, ecs::ActionContext& action,
                                   engine::streams::Scheduler& scheduler)
      : UiController(view), _action(action), _scheduler(scheduler) {}

 protected:
  void OnShow() override;
  // Ends the timer, so a label hidden before the 4 seconds are over revives nobody.
  void OnHide() override { _revival.End(); }

 private:
  static constexpr float ShowSec = 4;

  ecs::ActionContext& _action;
  engine::streams::Scheduler& _scheduler;
  engine::Subscription _revival;
};

}  // namespace ui::hud
