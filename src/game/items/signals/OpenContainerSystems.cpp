#include "game/items/signals/OpenContainerSystems.h"

#include "ecs/model/signal/SignalOpenDropContainer.h"
#include "ecs/model/signal/SignalOpenStation.h"
#include "game/items/CraftSignals.h"
#include "ui/framework/WindowSignals.h"
#include "ui/windows/GameWindows.h"

namespace game::items {

using signals::SignalOpenWindow;

void SignalOpenDropContainerSystem::React(engine::entities::EntitySpan<ecs::SignalEntity> entities) {
  for (ecs::SignalEntity& entity : entities) {
    entity.isDestroyed(true);
    _signals.Fire(signals::SignalOpenDropContainer{entity.signalOpenDropContainer().ContainerUid});
    _signals.Fire(SignalOpenWindow::Build<ui::windows::DropContainerWindow>());
  }
}

void SignalOpenStationSystem::React(engine::entities::EntitySpan<ecs::SignalEntity> entities) {
  for (ecs::SignalEntity& entity : entities) {
    entity.isDestroyed(true);
    const ecs::signal::SignalOpenStationComponent& station = entity.signalOpenStation();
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
}

}  // namespace game::items
