#include "ui/windows/GameWindows.h"

namespace ui::windows {

void GameHudWindow::AddControllers() {}

void PlacementWindow::AddControllers() {}

void GameEndedWindow::AddControllers() {}

void InGameSettingsWindow::AddControllers() {}

}  // namespace ui::windows
