#pragma once

#include <string>
#include <vector>

#include "ui/framework/IUiElement.h"

namespace ui {

class IUiController;

struct UiWindowState {
  bool IsActive = false;  // its panels are shown
  bool InFocus = false;   // it is on top and takes the input

  static const UiWindowState IsActiveAndFocus;
  static const UiWindowState IsActiveNotFocus;
  static const UiWindowState NotActiveNotFocus;
};
inline constexpr UiWindowState UiWindowState::IsActiveAndFocus{true, true};
inline constexpr UiWindowState UiWindowState::IsActiveNotFocus{true, false};
inline constexpr UiWindowState UiWindowState::NotActiveNotFocus{false, false};

// One screen of the game. To open it, fire a SignalOpenWindow.
class IWindow {
 public:
  virtual ~IWindow() = default;
  virtual std::string Name() const = 0;
  virtual void SetState(UiWindowState state) = 0;
  virtual void Back() = 0;  // returns to the state before the last one
  virtual std::vector<IUiElement*> GetUiElements() = 0;
  virtual bool Has(const IUiController& panel) const = 0;
};

// A window with this mark opens over the others and leaves the one below in sight.
class IPopUp {
 public:
  virtual ~IPopUp() = default;
};

// A window with this mark stays in sight when another opens over it.
class INoneHidden {
 public:
  virtual ~INoneHidden() = default;
};

// While a window with this mark is on top, the player plays. Under all others the game stands still.
class IPlayed {
 public:
  virtual ~IPlayed() = default;
};

}  // namespace ui
