#include "ui/hud/CloseViewController.h"
#include "ui/windows/GameWindows.h"

namespace ui::windows {

void CraftWindow::AddControllers() {
  AddController<hud::CloseViewController>();
}

void FurnitureBuildWindow::AddControllers() {
  AddController<hud::CloseViewController>();
}

void FrictionlessCraftWindow::AddControllers() {}

}  // namespace ui::windows
