#pragma once

namespace ui::hud {

// Calls the player back to his balloon.
class ILeaveAreaViewController {
 public:
  virtual ~ILeaveAreaViewController() = default;
  virtual void Show(int secondsBeforeDeath) = 0;  // for a moment: say it again each second
};

}  // namespace ui::hud
