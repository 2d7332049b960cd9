#include "ui/windows/GameWindows.h"

namespace ui::windows {

void ActionForAdWindow::AddControllers() {}

void ActionForCoinsWindow::AddControllers() {}

void VideoAdOrCoinsWindow::AddControllers() {}

}  // namespace ui::windows
