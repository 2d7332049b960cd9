#pragma once

#include "engine/compose/SignalBus.h"
#include "game/interaction/attack/WeaponShotSystem.h"

namespace game::interaction {

// Tells the crosshair of each shot, and of each that has struck an enemy or a flying box.
class WeaponCrosshairSystem : public WeaponShotSystem {
 public:
  WeaponCrosshairSystem(ecs::GameContext& game, engine::compose::SignalBus& signals)
      : WeaponShotSystem(game), _signals(signals) {}

 private:
  void Show(const ecs::GameEntity& weapon, ecs::GameEntity& player) override;
  bool IsOpponent(int objectId) const;

  engine::compose::SignalBus& _signals;
};

}  // namespace game::interaction
