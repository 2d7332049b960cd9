#pragma once

#include "game/interaction/attack/WeaponShotSystem.h"
#include "ui/hud/IWeaponCrosshairHandler.h"

namespace game::interaction {

// Lets the crosshair jump at each shot, and light up when it has struck an enemy or a flying box.
class WeaponCrosshairSystem : public WeaponShotSystem {
 public:
  WeaponCrosshairSystem(ecs::GameContext& game, ui::hud::IWeaponCrosshairHandler& crosshair)
      : WeaponShotSystem(game), _crosshair(crosshair) {}

 private:
  void Show(const ecs::GameEntity& weapon, ecs::GameEntity& player) override;
  bool IsOpponent(int objectId) const;

  ui::hud::IWeaponCrosshairHandler& _crosshair;
};

}  // namespace game::interaction
