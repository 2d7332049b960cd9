#pragma once

namespace ui::hud {

// Stands for keys and mouse that steer the player. Others who would do so too stay out of the way where there
// are any.
class IDesktopControls {
 public:
  virtual ~IDesktopControls() = default;
};

}  // namespace ui::hud
