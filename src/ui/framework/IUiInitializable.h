#pragma once

namespace ui {

// A panel that shows the player or his balloon, and so has to wait until they are there.
class IUiInitializable {
 public:
  virtual ~IUiInitializable() = default;
  virtual void Initialize() = 0;  // once the game has started
};

}  // namespace ui
