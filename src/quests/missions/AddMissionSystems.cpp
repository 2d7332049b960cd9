#include "quests/missions/AddMissionSystems.h"

#include "ecs/runtime/SystemCatalog.h"
#include "quests/course/StartQuestsInOasisSystem.h"

namespace quests {

void AddMissionSystems(ecs::SystemCatalog& systems) {
  systems.Add<StartQuestsInOasisSystem>("StartQuestsInOasisSystem");
}

}  // namespace quests
