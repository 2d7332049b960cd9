#include "quests/missions/AddMissionSystems.h"

#include "ecs/runtime/SystemCatalog.h"
#include "quests/course/AddQuestSystems.h"
#include "quests/missions/ActivateMissionSystem.h"
#include "quests/missions/AddMissionRecordSystem.h"
#include "quests/missions/CreateMissionSystem.h"
#include "quests/missions/EndMissionSystems.h"
#include "quests/missions/InitializeMissionsSystem.h"
#include "quests/missions/SetMissionStatusSystem.h"

namespace quests {

void AddMissionSystems(ecs::SystemCatalog& systems) {
  systems.Add<InitializeMissionsSystem>("InitializeMissionsSystem");
  systems.Add<CreateMissionSystem>("CreateMissionSystem");
  systems.Add<CompleteMissionSystem>("CompleteMissionSystem");
  systems.Add<StopMissionSystem>("StopMissionSystem");
  systems.Add<ActivateMissionSystem>("ActivateMissionSystem");
  systems.Add<SetMissionStatusSystem>("SetMissionStatusSystem");
  systems.Add<AddMissionRecordSystem>("AddMissionRecordSystem");
  AddQuestSystems(systems);
}

}  // namespace quests
