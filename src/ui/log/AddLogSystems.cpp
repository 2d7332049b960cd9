#include "ui/log/AddLogSystems.h"

#include "ecs/runtime/ConfigureLaterSystem.h"
#include "ecs/runtime/SystemCatalog.h"
#include "ui/log/GameLog.h"
#include "ui/log/GameNotifications.h"

namespace ui::log {

void AddLogSystems(ecs::SystemCatalog& systems) {
  systems.Add<ecs::ConfigureLaterSystem<GameLog>>("GameLogInitializeSystem");
  systems.Add<ecs::ConfigureLaterSystem<GameNotifications>>("GameNotificationInitializeSystem");
}

}  // namespace ui::log
