/*
 * Fills the texts and the bar of the burner panel, once on linking and again at each change of
 * fuel or maximum.
 */
#include "ui/fuel/FuelBurnerView.h"

#include <cmath>

#include "ecs/model/game/SecondsFromOneFuel.h"
#include "engine/base/Format.h"

namespace ui::fuel {

void FuelBurnerView::Listen(ecs::GameEntity& burner) {
  _changes.Add(burner.SubscribeFuelListener(*this));
  _changes.Add(burner.SubscribeMaxFuelListener(*this));
  ShowFuel(burner);
}

void FuelBurnerView::ShowFuel(const ecs::GameEntity& burner) {
  const float fuel = burner.hasFuel() ? burner.fuel().Value : 0;
  const float maxFuel = burner.maxFuel().Value;
  // The fuel held is cut to a whole number, while the maximum is rounded: 2.9 of 9.9 reads 2/10.
  Fuel->SetText(engine::Format("{0}/{1}", static_cast<int>(fuel), static_cast<int>(std::nearbyint(maxFuel))));
  FuelSlider->Amount = fuel / maxFuel;

  // For example, 2.5 fuel at 30 seconds each gives 75 seconds, shown as 1:15.
  const int seconds =
      static_cast<int>(std::lround(fuel * static_cast<float>(burner.secondsFromOneFuel().Value)));
  Distance->SetText(engine::Format("{0} m", seconds * _settings.MapSettings().MaxSpeed));
  Duration->SetText(engine::Format("{0}:{1:00}", seconds / 60, seconds % 60));
}

}  // namespace ui::fuel
