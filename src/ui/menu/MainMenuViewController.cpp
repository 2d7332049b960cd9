/*
 * Connects the buttons of the main menu: Play starts the "Default" match directly, while the other
 * two fire a signal that asks for a window.
 */
#include "ui/menu/MainMenuViewController.h"

#include "engine/base/Log.h"
#include "ui/menu/MenuWindows.h"

namespace ui::menu {

using signals::SignalOpenWindow;

void MainMenuViewController::Initialize() {
  _clicks.Add(View.ButtonPlay->Clicked().On([this] {
    engine::LogInfo("[MainMenuViewController] Play match against ai");
    _matches.StartMatch("Default");
  }));
  // The window is named by its type, so the menu needs no reference to whoever opens it.
  _clicks.Add(
      View.ButtonSpin->Clicked().On([this] { _signals.Fire(SignalOpenWindow::Build<SpinnerWindow>()); }));
  _clicks.Add(View.ButtonSettings->Clicked().On(
      [this] { _signals.Fire(SignalOpenWindow::Build<SettingsWindow>()); }));
}

}  // namespace ui::menu
