#pragma once

namespace ui::hud {

// What the buttons at the player's right thumb do.
class IInteractController {
 public:
  virtual ~IInteractController() = default;
  virtual void Interact() = 0;  // with whatever he aims at
  virtual void OpenInventory() = 0;
  virtual void OpenCraft() = 0;
};

}  // namespace ui::hud
