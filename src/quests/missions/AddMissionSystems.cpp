/*
 * Registers the mission systems and then, through AddQuestSystems, the quest systems.
 * SetMissionStatusSystem is added after the systems that create, complete, stop and activate
 * missions, which raise the status flag that it reads.
 */
#include "quests/AddSystems.h"

#include "ecs/runtime/SystemCatalog.h"
#include "quests/missions/ActivateMissionSystem.h"
#include "quests/missions/AddMissionRecordSystem.h"
#include "quests/missions/CreateMissionSystem.h"
#include "quests/missions/EndMissionSystems.h"
#include "quests/missions/InitializeMissionsSystem.h"
#include "quests/missions/SetMissionStatusSystem.h"

namespace quests {

void AddMissionSystems(ecs::SystemCatalog& systems) {
  systems.Add<InitializeMissionsSystem>();
  systems.Add<CreateMissionSystem>();
  systems.Add<CompleteMissionSystem>();
  systems.Add<StopMissionSystem>();
  systems.Add<ActivateMissionSystem>();
  systems.Add<SetMissionStatusSystem>();
  systems.Add<AddMissionRecordSystem>();
  AddQuestSystems(systems);
}

}  // namespace quests
