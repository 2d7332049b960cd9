#pragma once

#include <vector>

#include "ui/framework/IUiElement.h"

namespace ui {

// What one window wants of one of its panels.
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

  // These two only note what is wanted, and the two below carry it out.
  virtual void SetState(UiControllerState state) = 0;
  virtual void Back() = 0;  // what the window before wanted
  virtual void ProcessStateOrder() = 0;
  virtual void ProcessState() = 0;

  virtual std::vector<IUiElement*> GetUiElements() = 0;
};

}  // namespace ui
