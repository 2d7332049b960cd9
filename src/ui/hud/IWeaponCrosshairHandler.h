#pragma once

namespace ui::hud {

class InteractView;

// Lets the crosshair tell how well the player aims, and whether he hits.
class IWeaponCrosshairHandler {
 public:
  virtual ~IWeaponCrosshairHandler() = default;
  virtual void Initialize(InteractView& view) = 0;  // once the player is there
  virtual void OnShoot() = 0;
  virtual void OnHit() = 0;
};

}  // namespace ui::hud
