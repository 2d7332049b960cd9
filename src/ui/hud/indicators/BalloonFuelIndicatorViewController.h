/*
 * Controls the fuel panel through its start, the tutorial and its end. Initialize links the view
 * and listens for the signal, Dispose ends the signal and the timer, and the tutorial handlers
 * reuse both methods.
 */
#pragma once

#include "engine/compose/Driven.h"
#include "engine/compose/SignalBus.h"
#include "engine/streams/Scheduler.h"
#include "ui/framework/ITutorialRelatedObject.h"
#include "ui/framework/IUiInitializable.h"
#include "ui/framework/UiController.h"
#include "ui/hud/indicators/BalloonFuelIndicatorView.h"

namespace ui::hud {

class BalloonFuelIndicatorViewController : public UiController<BalloonFuelIndicatorView>,
                                           public IUiInitializable,
                                           public ui::ITutorialRelatedObject,
                                           public engine::compose::IDisposable {
 public:
  // The context, the bus and the scheduler are kept as references and must outlive the controller.
  BalloonFuelIndicatorViewController(BalloonFuelIndicatorView& view, ecs::GameContext& game,
                                     engine::compose::SignalBus& signals,
                                     engine::streams::Scheduler& scheduler)
      : UiController(view), _game(game), _signals(signals), _scheduler(scheduler) {}

  void Initialize() override;
  void Dispose() override;
  void HandleStartTutorial() override;
  // The whole start runs again, because HandleStartTutorial has ended the subscription and
  // unlinked the view.
  void HandleCompleteTutorial() override { Initialize(); }

 private:
  static constexpr float ShowTimeNoFuelSec = 5;

  void Configure();
  void Show(float seconds);

  ecs::GameContext& _game;
  engine::compose::SignalBus& _signals;
  engine::streams::Scheduler& _scheduler;
  engine::Subscription _noFuel;
  // The running hold of the panel. Ending it before its time cancels the call that would release
  // the panel.
  engine::Subscription _showTime;
};

}  // namespace ui::hud
