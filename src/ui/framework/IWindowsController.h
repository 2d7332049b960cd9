#pragma once

#include <vector>

#include "ui/framework/IWindow.h"

namespace ui {

// The windows that are open. WindowSignals.h has the requests that open and close them.
class IWindowsController {
 public:
  virtual ~IWindowsController() = default;
  virtual std::vector<IWindow*> Windows() const = 0;  // the topmost first
  virtual void Reset() = 0;                           // closes all, one after another
};

}  // namespace ui
