#pragma once

namespace ui::hud {

class InteractView;

// Moves the marks of the crosshair, which show how accurate a shot would be.
class IWeaponCrosshairHandler {
 public:
  virtual ~IWeaponCrosshairHandler() = default;
  virtual void Initialize(InteractView& view) = 0;  // once the player is there
  virtual void OnShoot() = 0;
  virtual void OnHit() = 0;
};

}  // namespace ui::hud
