/*
 * Registers the systems that carry quests from creation to completion.
 */
#include "quests/AddSystems.h"

#include "ecs/runtime/SystemCatalog.h"
#include "quests/course/CompleteQuestSystem.h"
#include "quests/course/CreateQuestsSystem.h"
#include "quests/course/DestroyQuestsSystem.h"
#include "quests/course/QuestMarkerSystems.h"
#include "quests/course/SetQuestStatusSystem.h"
#include "quests/course/ShowQuestToDoSystem.h"
#include "quests/course/StartQuestSystem.h"
#include "quests/course/StartQuestsInOasisSystem.h"
#include "quests/course/StopQuestSystem.h"
#include "quests/course/UpdateQuestProgressSystem.h"

namespace quests {

// Creation stands before start, and completion before the systems for status and markers.
// CompleteQuestSystem leaves work of both kinds, a status flagged as updated and a request to
// change markers, so keep those behind it in the list.
void AddQuestSystems(ecs::SystemCatalog& systems) {
  systems.Add<DestroyQuestsSystem>();
  systems.Add<StartQuestsInOasisSystem>();
  systems.Add<AddNewObjectToCurrentQuestMarkersSystem>();
  systems.Add<CreateQuestsSystem>();
  systems.Add<StartQuestSystem>();
  systems.Add<StopQuestSystem>();
  systems.Add<UpdateQuestProgressSystem>();
  systems.Add<CompleteQuestSystem>();
  systems.Add<SetQuestStatusSystem>();
  systems.Add<ShowQuestToDoSystem>();
  systems.Add<SetMarkerToAllQuestItemsSystem>();
}

}  // namespace quests
