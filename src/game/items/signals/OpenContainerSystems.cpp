#include "game/items/signals/OpenContainerSystems.h"

#include "core/signals/GameWindows.h"
#include "core/signals/WindowSignals.h"
#include "game/items/CraftSignals.h"

namespace game::items {

using signals::SignalOpenWindow;

void SignalOpenDropContainerSystem::CarryOut(const Request& request) {
  _signals.Fire(signals::SignalOpenDropContainer{request.ContainerUid});
  _signals.Fire(SignalOpenWindow::Build<ui::windows::DropContainerWindow>());
}

void SignalOpenStationSystem::CarryOut(const Request& station) {
  if (station.StationType == ecs::StationType::Chest) {
    _chest.SetChestUid(station.StationUid);
    _signals.Fire(SignalOpenWindow::Build<ui::windows::ChestWindow>());
  } else if (station.StationType == ecs::StationType::FuelBurner) {
    _burner.SetFuelBurnerUid(station.StationUid);
    _signals.Fire(SignalOpenWindow::Build<ui::windows::FuelBurnerWindow>());
  } else {
    _crafts.Open(station.StationUid, station.StationType);
  }
}

}  // namespace game::items
