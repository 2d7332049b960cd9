/*
 * Puts together the windows that deal with items by adding controllers to each. The four that show
 * the inventory share the coins, the vital parameters, dragging, the inventory itself and closing;
 * each then adds the controller for its own contents. Controllers are added in the order written,
 * and that order can matter, as the equipment window shows.
 */
#include "ui/containers/ChestViewController.h"
#include "ui/containers/DropContainerViewController.h"
#include "ui/containers/EquipmentViewController.h"
#include "ui/containers/IInventoryViewController.h"
#include "ui/containers/slots/DragViewController.h"
#include "ui/containers/slots/ItemInfoViewController.h"
#include "ui/fuel/FuelBurnerViewController.h"
#include "ui/hud/CloseViewController.h"
#include "ui/hud/indicators/CoinsViewController.h"
#include "ui/hud/indicators/NoiseIndicatorViewController.h"
#include "ui/hud/indicators/VitalParametersViewController.h"
#include "ui/log/NarrativeTipViewController.h"
#include "ui/windows/GameWindows.h"

namespace ui::windows {

// The only window here where the closing controller is not the last.
void EquipmentWindow::AddControllers() {
  AddController<log::NarrativeTipViewController>();
  AddController<containers::DragViewController>();
  AddController<hud::CoinsViewController>();
  AddController<hud::VitalParametersViewController>();
  // Asked for by its interface, so the window does not depend on which inventory controller is
  // bound.
  AddController<containers::IInventoryViewController>();
  AddController<hud::CloseViewController>();
  // Behind the panel that closes the window: both have the key C, and the one that appears last gets it.
  AddController<containers::EquipmentViewController>();
}

// The only one of these windows with the noise indicator, and it has no narrative tip.
void ChestWindow::AddControllers() {
  AddController<hud::NoiseIndicatorViewController>();
  AddController<hud::CoinsViewController>();
  AddController<hud::VitalParametersViewController>();
  AddController<containers::DragViewController>();
  AddController<containers::IInventoryViewController>();
  // The chest's own contents come after dragging and the inventory.
  AddController<containers::ChestViewController>();
  AddController<hud::CloseViewController>();
}

// Like the chest's window, but with the narrative tip in place of the noise indicator and the
// dropped container in place of the chest.
void DropContainerWindow::AddControllers() {
  AddController<log::NarrativeTipViewController>();
  AddController<hud::CoinsViewController>();
  AddController<hud::VitalParametersViewController>();
  AddController<containers::DragViewController>();
  AddController<containers::IInventoryViewController>();
  AddController<containers::DropContainerViewController>();
  AddController<hud::CloseViewController>();
}

// Has only the shared controllers and the burner's own, with neither tip nor noise indicator.
void FuelBurnerWindow::AddControllers() {
  AddController<hud::CoinsViewController>();
  AddController<hud::VitalParametersViewController>();
  AddController<containers::DragViewController>();
  AddController<containers::IInventoryViewController>();
  AddController<fuel::FuelBurnerViewController>();
  AddController<hud::CloseViewController>();
}

// Shows a single item and so needs none of the shared controllers. No closing controller is added
// here either.
void ItemInfoWindow::AddControllers() {
  AddController<containers::ItemInfoViewController>();
}

}  // namespace ui::windows
