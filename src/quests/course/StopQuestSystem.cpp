/*
 * Pauses a running quest: clears its complete condition, sets it to Stopped and asks for its marks
 * to be removed. It mirrors StartQuestSystem, which configures the condition again later, and
 * sends the notes markers the opposite flag.
 */
#include "quests/course/StopQuestSystem.h"

#include "ecs/model/QuestMatcher.h"
#include "ecs/model/action/SetNotesMarkers.h"
#include "ecs/model/common/Uid.h"
#include "ecs/model/quest/CompleteCondition.h"
#include "ecs/model/quest/QuestStatus.h"
#include "ecs/model/quest/SetMarkerToAllQuestItems.h"
#include "quests/IGameQuestCondition.h"
#include "quests/QuestExtensions.h"

namespace quests {

StopQuestSystem::StopQuestSystem(ecs::QuestContext& quest, ecs::ActionContext& action)
    : RequestSystem(quest, ecs::QuestMatcher::StopQuest()), _quest(quest), _action(action) {}

void StopQuestSystem::CarryOut(const Request& request) {
  ecs::QuestEntity* const quest = GetQuestById(_quest, request.QuestId);
  // Only Running can become Stopped, so a late request cannot undo a completion.
  if (!quest || quest->questStatus().Value != ecs::EQuestStatus::Running) return;
  quest->completeCondition().Value->Clear();
  quest->ReplaceQuestStatus(ecs::EQuestStatus::Stopped);
  quest->isStatusUpdated(true);
  _quest.CreateEntity().AddSetMarkerToAllQuestItems(quest->uid().Value, false);
  _action.CreateEntity().AddSetNotesMarkers(true);
}

}  // namespace quests
