/*
 * Turns each signal that the player leaves the area into a warning on the panel. The view runs the
 * fade by itself, so the controller only hides the message at the start and stops the fade at the
 * end.
 */
#pragma once

#include "engine/compose/Driven.h"
#include "engine/compose/SignalBus.h"
#include "game/HudSignals.h"
#include "ui/framework/UiController.h"
#include "ui/hud/indicators/LeaveAreaView.h"

namespace ui::hud {

// Calls the player back to his balloon.
class LeaveAreaViewController : public UiController<LeaveAreaView>,
                                public engine::compose::IInitializable,
                                public engine::compose::IDisposable {
 public:
  LeaveAreaViewController(LeaveAreaView& view, engine::compose::SignalBus& signals)
      : UiController(view), _signals(signals) {}

  void Initialize() override {
    // Nothing may be seen before the first warning. View.Show sets the alpha back to 1.
    View.LeaveSafeAreaMessageGroup->Alpha = 0;
    _warning = _signals.On<signals::SignalLeaveArea>(
        [this](const signals::SignalLeaveArea& warning) { View.Show(warning.SecondsBeforeDeath); });
  }
  void Dispose() override { View.Reset(); }

 private:
  engine::compose::SignalBus& _signals;
  engine::Subscription _warning;
};

}  // namespace ui::hud
