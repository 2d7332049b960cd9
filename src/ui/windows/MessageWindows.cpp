#include "ui/windows/GameWindows.h"

namespace ui::windows {

void AlertWindow::AddControllers() {}

void ConfirmationWindow::AddControllers() {}

void ConsentWindow::AddControllers() {}

void LoadAdWindow::AddControllers() {}

}  // namespace ui::windows
