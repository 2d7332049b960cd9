#pragma once

namespace ui::hud {

// The actions of the buttons on the right of the screen.
class IInteractController {
 public:
  virtual ~IInteractController() = default;
  virtual void Interact() = 0;  // with the thing that the player aims at
  virtual void OpenInventory() = 0;
  virtual void OpenCraft() = 0;
};

}  // namespace ui::hud
