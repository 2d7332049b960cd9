/*
 * Links the fuel panel to the balloon and holds it in view for a while when the signal for an
 * empty balloon arrives. The start of the tutorial takes all of this back.
 */
#include "ui/hud/indicators/BalloonFuelIndicatorViewController.h"

#include "game/world/GameSignals.h"

namespace ui::hud {

void BalloonFuelIndicatorViewController::Initialize() {
  Configure();
  _noFuel = _signals.On<signals::SignalNoFuelInBalloon>(
      [this](const signals::SignalNoFuelInBalloon&) { Show(ShowTimeNoFuelSec); });
}

void BalloonFuelIndicatorViewController::Configure() {
  if (ecs::GameEntity* balloon = _game.balloonEntity())
    View.LinkTo(*balloon);
  else
    View.FuelIndicator->TextValue->SetText("No balloon (Tests)");
}

// Shown explicitly, because the burner stops in the same frame and that hides the panel.
void BalloonFuelIndicatorViewController::Show(float seconds) {
  View.KeepInSight(true);
  // Only the hold ends here. The panel stays in view if the burner burns by then.
  _showTime = _scheduler.After(seconds, [this] { View.KeepInSight(false); });
}

void BalloonFuelIndicatorViewController::HandleStartTutorial() {
  // Ends the signal and the timer first, so that neither touches the panel during the tutorial.
  Dispose();
  View.Unlink();
}

void BalloonFuelIndicatorViewController::Dispose() {
  _noFuel.End();
  _showTime.End();
}

}  // namespace ui::hud
