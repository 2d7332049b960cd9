#include "ui/hud/CloseViewController.h"
#include "ui/hud/indicators/CoinsViewController.h"
#include "ui/windows/GameWindows.h"

namespace ui::windows {

void CraftWindow::AddControllers() {
  AddController<hud::CoinsViewController>();
  AddController<hud::CloseViewController>();
}

void FurnitureBuildWindow::AddControllers() {
  AddController<hud::CoinsViewController>();
  AddController<hud::CloseViewController>();
}

void FrictionlessCraftWindow::AddControllers() {
  AddController<hud::CoinsViewController>();
}

}  // namespace ui::windows
