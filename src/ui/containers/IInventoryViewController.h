#pragma once

namespace ui::containers {

// The panel with the player's bag, for the windows that show it.
class IInventoryViewController {
 public:
  virtual ~IInventoryViewController() = default;
};

}  // namespace ui::containers
