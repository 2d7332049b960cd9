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
    if (entity.signalOpenStation().StationType != ecs::StationType::Chest) continue;
    _chest.SetChestUid(entity.signalOpenStation().StationUid);
    _signals.Fire(SignalOpenWindow::Build<ui::windows::ChestWindow>());
  }
}

}  // namespace game::items
