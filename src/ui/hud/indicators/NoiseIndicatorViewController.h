/*
 * Feeds the noise meter from a signal and hides it during the tutorial. The levels are scaled
 * here, so the view needs to know only parts of the whole.
 */
#pragma once

#include "engine/compose/Driven.h"
#include "engine/compose/SignalBus.h"
#include "game/HudSignals.h"
#include "ui/framework/ITutorialRelatedObject.h"
#include "ui/framework/UiController.h"
#include "ui/hud/indicators/NoiseIndicatorView.h"

namespace ui::hud {

// Shows how much the player can be heard.
class NoiseIndicatorViewController : public UiController<NoiseIndicatorView>,
                                     public ui::ITutorialRelatedObject,
                                     public engine::compose::IInitializable {
 public:
  NoiseIndicatorViewController(NoiseIndicatorView& view, engine::compose::SignalBus& signals)
      : UiController(view), _signals(signals) {}

  void Initialize() override {
    // Gives the parts their quiet colours until the first signal comes.
    View.SetNoiseLevel(0);
    _noise = _signals.On<signals::SignalNoiseLevel>([this](const signals::SignalNoiseLevel& level) {
      // A noise of 30 with an appearance level of 60 gives 0.5.
      View.SetNoiseLevel(level.Noise / level.AppearSeekerNoise);
    });
  }
  // Hides the picture only. The subscription goes on, so the colours are up to date when the meter
  // returns.
  void HandleStartTutorial() override { View.Root->SetActive(false); }
  void HandleCompleteTutorial() override { View.Root->SetActive(true); }

 private:
  engine::compose::SignalBus& _signals;
  engine::Subscription _noise;
};

}  // namespace ui::hud
