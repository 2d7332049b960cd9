#pragma once

namespace ui::hud {

// Bound where keys and mouse control the player. Debug systems that would do the same then do nothing.
class IDesktopControls {
 public:
  virtual ~IDesktopControls() = default;
};

}  // namespace ui::hud
