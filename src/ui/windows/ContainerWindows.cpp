#include "ui/hud/CloseViewController.h"
#include "ui/windows/GameWindows.h"

namespace ui::windows {

void EquipmentWindow::AddControllers() {
  AddController<hud::CloseViewController>();
}

void ChestWindow::AddControllers() {
  AddController<hud::CloseViewController>();
}

void DropContainerWindow::AddControllers() {
  AddController<hud::CloseViewController>();
}

void FuelBurnerWindow::AddControllers() {
  AddController<hud::CloseViewController>();
}

void ItemInfoWindow::AddControllers() {}

}  // namespace ui::windows
