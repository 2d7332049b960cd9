/*
 * Fills the three crafting windows with their view controllers, each window listing its own in
 * AddControllers. Only types are passed, so this code keeps no controller itself. The order of the
 * calls is the stacking order, topmost first, so moving a line changes which panel covers which.
 */
#include "ui/containers/IInventoryViewController.h"
#include "ui/containers/slots/DragViewController.h"
#include "ui/crafting/CraftContainerViewController.h"
#include "ui/crafting/CraftSlotsViewController.h"
#include "ui/crafting/FrictionlessCraftViewController.h"
#include "ui/hud/CloseViewController.h"
#include "ui/hud/indicators/CoinsViewController.h"
#include "ui/hud/indicators/VitalParametersViewController.h"
#include "ui/log/NarrativeTipViewController.h"
#include "ui/windows/GameWindows.h"

namespace ui::windows {

void CraftWindow::AddControllers() {
  AddController<containers::DragViewController>();
  AddController<log::NarrativeTipViewController>();
  AddController<hud::CoinsViewController>();
  AddController<containers::IInventoryViewController>();
  AddController<crafting::CraftContainerViewController>();
  AddController<crafting::CraftSlotsViewController>();
  AddController<crafting::CraftStartViewController>();
  AddController<hud::CloseViewController>();
}

void FurnitureBuildWindow::AddControllers() {
  // The tip lies above the drag layer here, while CraftWindow has the two the other way round, so
  // one shared list would change the stacking of a window.
  AddController<log::NarrativeTipViewController>();
  AddController<containers::DragViewController>();
  AddController<hud::CoinsViewController>();
  AddController<hud::VitalParametersViewController>();
  AddController<containers::IInventoryViewController>();
  AddController<crafting::FurnitureCraftContainerViewController>();
  AddController<crafting::FurnitureCraftStartViewController>();
  AddController<hud::CloseViewController>();
}

void FrictionlessCraftWindow::AddControllers() {
  AddController<hud::CoinsViewController>();
  AddController<crafting::FrictionlessCraftViewController>();
}

}  // namespace ui::windows
