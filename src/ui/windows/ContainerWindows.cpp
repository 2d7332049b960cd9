#include "ui/hud/CloseViewController.h"
#include "ui/hud/indicators/CoinsViewController.h"
#include "ui/hud/indicators/NoiseIndicatorViewController.h"
#include "ui/windows/GameWindows.h"

namespace ui::windows {

void EquipmentWindow::AddControllers() {
  AddController<hud::CoinsViewController>();
  AddController<hud::CloseViewController>();
}

void ChestWindow::AddControllers() {
  AddController<hud::NoiseIndicatorViewController>();
  AddController<hud::CoinsViewController>();
  AddController<hud::CloseViewController>();
}

void DropContainerWindow::AddControllers() {
  AddController<hud::CoinsViewController>();
  AddController<hud::CloseViewController>();
}

void FuelBurnerWindow::AddControllers() {
  AddController<hud::CoinsViewController>();
  AddController<hud::CloseViewController>();
}

void ItemInfoWindow::AddControllers() {}

}  // namespace ui::windows
