/*
 * Listens for the signal that a station is to be shown and picks the window by station type. The
 * panels are filled first and the window signal is fired last.
 */
#include "ui/crafting/CraftWindows.h"

#include "core/signals/GameWindows.h"
#include "core/signals/WindowSignals.h"

namespace ui::crafting {

using signals::SignalOpenWindow;

void CraftWindows::Initialize() {
  _opening = _signals.On<signals::SignalShowStation>([this](const signals::SignalShowStation& station) {
    // Chests and fuel burners are left alone here, so they open neither of the two craft windows.
    const bool hasOwnWindow =
        station.StationType == ecs::StationType::Chest || station.StationType == ecs::StationType::FuelBurner;
    if (!hasOwnWindow) Open(station);
  });
}

void CraftWindows::Open(const signals::SignalShowStation& station) {
  if (station.StationType == ecs::StationType::Regular) {
    // Opened from the bag, this window takes its place, so that closing it leads back into the world.
    _signals.Fire(signals::SignalCloseWindowOf{&_equipment});
    _byHand.Open(station.StationUid, station.StationType);
    _signals.Fire(SignalOpenWindow::Build<windows::FurnitureBuildWindow>());
  } else {
    // Recipes and slots stand in the same window, so both get the same station before it opens.
    _recipes.Open(station.StationUid, station.StationType);
    _slots.Open(station.StationUid);
    _signals.Fire(SignalOpenWindow::Build<windows::CraftWindow>());
  }
}

}  // namespace ui::crafting
