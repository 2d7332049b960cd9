#include "quests/course/AddQuestSystems.h"

#include "ecs/runtime/SystemCatalog.h"
#include "quests/course/CompleteQuestSystem.h"
#include "quests/course/CreateQuestsSystem.h"
#include "quests/course/DestroyQuestsSystem.h"
#include "quests/course/QuestMarkerSystems.h"
#include "quests/course/SetQuestStatusSystem.h"
#include "quests/course/StartQuestSystem.h"
#include "quests/course/StartQuestsInOasisSystem.h"
#include "quests/course/StopQuestSystem.h"
#include "quests/course/UpdateQuestProgressSystem.h"

namespace quests {

void AddQuestSystems(ecs::SystemCatalog& systems) {
  systems.Add<DestroyQuestsSystem>("DestroyQuestsSystem");
  systems.Add<StartQuestsInOasisSystem>("StartQuestsInOasisSystem");
  systems.Add<AddNewObjectToCurrentQuestMarkersSystem>("AddNewObjectToCurrentQuestMarkersSystem");
  systems.Add<CreateQuestsSystem>("CreateQuestsSystem");
  systems.Add<StartQuestSystem>("StartQuestSystem");
  systems.Add<StopQuestSystem>("StopQuestSystem");
  systems.Add<UpdateQuestProgressSystem>("UpdateQuestProgressSystem");
  systems.Add<CompleteQuestSystem>("CompleteQuestSystem");
  systems.Add<SetQuestStatusSystem>("SetQuestStatusSystem");
  systems.Add<SetMarkerToAllQuestItemsSystem>("SetMarkerToAllQuestItemsSystem");
}

}  // namespace quests
