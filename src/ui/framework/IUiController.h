#pragma once

#include <vector>

#include "ui/framework/IUiElement.h"

namespace ui {

// The state that a window gives to one of its panels.
struct UiControllerState {
  bool IsActive = false;
  bool InFocus = false;
  int Order = 0;  // 0 lies on top
};

// Drives one panel. Several windows may show the same one.
class IUiController {
 public:
  virtual ~IUiController() = default;
  virtual bool IsActive() const = 0;
  virtual bool InFocus() const = 0;

  // These two only store the state; ProcessStateOrder and ProcessState apply it.
  virtual void SetState(UiControllerState state) = 0;
  virtual void Back() = 0;  // returns to the state before the last one
  virtual void ProcessStateOrder() = 0;
  virtual void ProcessState() = 0;

  virtual std::vector<IUiElement*> GetUiElements() = 0;
};

}  // namespace ui
