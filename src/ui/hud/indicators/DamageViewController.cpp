#include "ui/hud/indicators/DamageViewController.h"

#include "game/world/VectorExtensions.h"

namespace ui::hud {

void DamageViewController::AddTakeDamage(engine::Vector3 lookDirection, engine::Vector3 hitDirection) {
  using game::world::To2D;
  View.AddTakeDamage(engine::AngleInPlane(To2D(lookDirection), To2D(-hitDirection)));
}

}  // namespace ui::hud
