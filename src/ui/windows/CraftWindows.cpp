#include "ui/containers/IInventoryViewController.h"
#include "ui/containers/slots/DragViewController.h"
#include "ui/hud/CloseViewController.h"
#include "ui/hud/indicators/CoinsViewController.h"
#include "ui/windows/GameWindows.h"

namespace ui::windows {

void CraftWindow::AddControllers() {
  AddController<containers::DragViewController>();
  AddController<hud::CoinsViewController>();
  AddController<containers::IInventoryViewController>();
  AddController<hud::CloseViewController>();
}

void FurnitureBuildWindow::AddControllers() {
  AddController<containers::DragViewController>();
  AddController<hud::CoinsViewController>();
  AddController<containers::IInventoryViewController>();
  AddController<hud::CloseViewController>();
}

void FrictionlessCraftWindow::AddControllers() {
  AddController<hud::CoinsViewController>();
}

}  // namespace ui::windows
