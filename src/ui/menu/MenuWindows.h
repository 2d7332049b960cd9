/*
 * Names the windows of the menu scene and opens the first of them. A window's name is part of its
 * type, and that type is what a signal carries to ask for it.
 */
#pragma once

#include "core/signals/WindowSignals.h"
#include "engine/compose/Driven.h"
#include "engine/compose/SignalBus.h"
#include "engine/input/Input.h"
#include "ui/framework/WindowBase.h"

namespace ui::menu {

struct MenuWindow : Window<"Menu"> {
  void AddControllers() override;
};
struct SettingsWindow : Window<"Settings"> {
  void AddControllers() override;
};
struct SpinnerWindow : Window<"Spinner"> {
  void AddControllers() override;
};

// The scene begins with the menu, and with a free mouse.
class MenuWindowManager : public engine::compose::IInitializable {
 public:
  MenuWindowManager(engine::compose::SignalBus& signals, engine::input::Input& input)
      : _signals(signals), _input(input) {}

  // Frees and shows the mouse before the menu is asked for, so the buttons can be clicked from the
  // start.
  void Initialize() override {
    _input.LockCursor(false);
    _input.ShowCursor(true);
    _signals.Fire(signals::SignalOpenWindow::Build<MenuWindow>());
  }

 private:
  engine::compose::SignalBus& _signals;
  engine::input::Input& _input;
};

}  // namespace ui::menu
