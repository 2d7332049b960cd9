#include "ui/hud/GameEndedOnlyLabelViewController.h"
#include "ui/hud/InGameSettingsViewController.h"
#include "ui/hud/MoveViewController.h"
#include "ui/hud/TouchpadViewController.h"
#include "ui/windows/GameWindows.h"

namespace ui::windows {

void GameHudWindow::AddControllers() {
  AddController<hud::MoveViewController>();
  AddController<hud::TouchpadViewController>();
}

void PlacementWindow::AddControllers() {
  AddController<hud::MoveViewController>();
  AddController<hud::TouchpadViewController>();
}

void GameEndedWindow::AddControllers() {
  AddController<hud::GameEndedOnlyLabelViewController>();
}

void InGameSettingsWindow::AddControllers() {
  AddController<hud::InGameSettingsViewController>();
}

}  // namespace ui::windows
