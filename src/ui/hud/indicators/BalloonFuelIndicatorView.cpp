/*
 * Copies a balloon's fuel and burner state to the panel. Listen subscribes and sets the first
 * values itself, and later changes arrive through the listener methods. Each path ends in
 * SetBurning, which works out the alpha from the two flags.
 */
#include "ui/hud/indicators/BalloonFuelIndicatorView.h"

#include <cmath>

namespace ui::hud {

void BalloonFuelIndicatorView::Listen(ecs::GameEntity& balloon) {
  _changes.Add(balloon.SubscribeFuelListener(*this));
  _changes.Add(balloon.SubscribeMaxFuelListener(*this));
  _changes.Add(balloon.SubscribeInProcessingListener(*this));
  _changes.Add(balloon.SubscribeInProcessingRemovedListener(*this));
  SetFuel(balloon, balloon.fuel().Value, balloon.maxFuel().Value);
}

void BalloonFuelIndicatorView::Reset() {
  _isKept = false;
  SetBurning(false);
}

void BalloonFuelIndicatorView::OnFuel(ecs::GameEntity& balloon, float value) {
  SetFuel(balloon, value, balloon.maxFuel().Value);
}

void BalloonFuelIndicatorView::OnMaxFuel(ecs::GameEntity& balloon, float value) {
  SetFuel(balloon, balloon.fuel().Value, value);
}

// Rounds down, so that an almost empty burner reads 0.
void BalloonFuelIndicatorView::SetFuel(const ecs::GameEntity& balloon, float fuel, float maxFuel) {
  // Fuel of 0.9 with a maximum of 99.6 reads 0 / 100. Without the floor the indicator would round
  // 0.9 up to 1.
  FuelIndicator->SetValue(std::floor(fuel), std::nearbyint(maxFuel));
  SetBurning(fuel > 0 && balloon.isInProcessing());
}

void BalloonFuelIndicatorView::SetBurning(bool burning) {
  _isBurning = burning;
  Canvas->Alpha = _isBurning || _isKept ? 1 : 0;
}

void BalloonFuelIndicatorView::KeepInSight(bool kept) {
  _isKept = kept;
  // Passes the stored state through again, so that the alpha follows the new flag at once.
  SetBurning(_isBurning);
}

}  // namespace ui::hud
