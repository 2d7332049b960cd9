#include "ui/hud/indicators/CoinsViewController.h"
#include "ui/windows/GameWindows.h"

namespace ui::windows {

void ActionForAdWindow::AddControllers() {}

void ActionForCoinsWindow::AddControllers() {
  AddController<hud::CoinsViewController>();
}

void VideoAdOrCoinsWindow::AddControllers() {
  AddController<hud::CoinsViewController>();
}

}  // namespace ui::windows
