#pragma once

#include <string>

#include "engine/compose/TypeInfo.h"

namespace ui {
class IUiController;
class IWindow;
}  // namespace ui

namespace signals {

// Opens a window on top of the others. Its class need not be known here, a forward declaration will do:
//   signals.Fire(SignalOpenWindow::Build<AlertWindow>());
struct SignalOpenWindow {
  const engine::compose::TypeInfo* Type = nullptr;
  std::string Name;  // instead of the class

  template <class TWindow>
  static SignalOpenWindow Build() {
    return {&engine::compose::TypeInfoOf<TWindow>, {}};
  }
  static SignalOpenWindow Build(std::string name) { return {nullptr, std::move(name)}; }
};

// Closes the window on top.
struct SignalBackWindow {};

// Closes the window that has this panel, wherever it lies: at once when it is on top, and otherwise as soon
// as those above it are closed. One that was opened twice closes twice, and nothing happens when it is not
// open.
struct SignalCloseWindowOf {
  const ui::IUiController* Panel = nullptr;
};

// Closes all windows, one after another.
struct SignalCloseAllWindows {};

// These tell of it. Each comes when a window has opened, and again when those above it have closed.
struct SignalActiveWindow {
  ui::IWindow* Window = nullptr;
};
struct SignalFocusWindow {
  ui::IWindow* Window = nullptr;
};
struct SignalWindowOpened {
  std::string Name;
};

struct SignalCloseWindow {
  ui::IWindow* Window = nullptr;
  std::string Name;
};

}  // namespace signals
