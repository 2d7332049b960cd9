/*
 * Lists which controllers belong to the menu, settings and spinner windows.
 */
#include "ui/menu/MenuWindows.h"

#include "ui/menu/ChooseUsernameController.h"
#include "ui/menu/MainMenuViewController.h"
#include "ui/menu/SettingsController.h"
#include "ui/rewards/SpinnerController.h"
#include "ui/rewards/UiCoinsViewController.h"

namespace ui::menu {

void MenuWindow::AddControllers() {
  AddController<MainMenuViewController>();
  AddController<ChooseUsernameController>();
  AddController<rewards::UiCoinsViewController>();
  AddController<rewards::UiExperienceBarViewController>();
}

void SettingsWindow::AddControllers() {
  AddController<SettingsController>();
}

// The coins and the experience bar are added here as well as in the menu, since each window has
// its own list of controllers.
void SpinnerWindow::AddControllers() {
  AddController<rewards::SpinnerController>();
  AddController<rewards::UiCoinsViewController>();
  AddController<rewards::UiExperienceBarViewController>();
}

}  // namespace ui::menu
