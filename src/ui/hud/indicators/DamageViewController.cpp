/*
 * Passes the player's health and the hits he takes from the signals to the view.
 */
#include "ui/hud/indicators/DamageViewController.h"

#include "game/HudSignals.h"
#include "game/world/VectorExtensions.h"

namespace ui::hud {

void DamageViewController::Initialize() {
  _heard.Add(_signals.On<signals::SignalPlayerHealth>(
      [this](const signals::SignalPlayerHealth& health) { View.SetHealth(health.Fraction); }));
  _heard.Add(_signals.On<signals::SignalPlayerHurt>([this](const signals::SignalPlayerHurt& hurt) {
    using game::world::To2D;
    // The hit's direction is turned round to point back at its origin. A hit that flies the way
    // the player looks came from behind and gives half a turn.
    View.AddTakeDamage(engine::AngleInPlane(To2D(hurt.LookDirection), To2D(-hurt.HitDirection)));
  }));
}

}  // namespace ui::hud
