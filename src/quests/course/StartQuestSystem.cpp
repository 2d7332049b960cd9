/*
 * Carries out requests to start a quest: configures its complete condition, sets it running, runs
 * its pre-start actions and asks for markers. Storing the status and firing the signal are left to
 * SetQuestStatusSystem, which the replaced status and the raised flag set off.
 */
#include "quests/course/StartQuestSystem.h"

#include "ecs/model/QuestMatcher.h"
#include "ecs/model/action/SetNotesMarkers.h"
#include "ecs/model/common/Uid.h"
#include "ecs/model/quest/CompleteCondition.h"
#include "ecs/model/quest/QuestBuilder.h"
#include "ecs/model/quest/QuestStatus.h"
#include "ecs/model/quest/SetMarkerToAllQuestItems.h"
#include "quests/IGameQuestCondition.h"
#include "quests/IPreStartAction.h"
#include "quests/IQuestBuilder.h"
#include "quests/QuestExtensions.h"

namespace quests {

StartQuestSystem::StartQuestSystem(ecs::QuestContext& quest, ecs::ActionContext& action)
    : RequestSystem(quest, ecs::QuestMatcher::StartQuest()), _quest(quest), _action(action) {}

void StartQuestSystem::CarryOut(const Request& request) {
  ecs::QuestEntity* const quest = GetQuestById(_quest, request.QuestId);
  // A completed quest stays completed. One that runs already goes through all the steps again,
  // which StartQuestsInOasisSystem counts on.
  if (!quest || quest->questStatus().Value == ecs::EQuestStatus::Completed) return;
  quest->completeCondition().Value->Configure(request.QuestId);
  quest->ReplaceQuestStatus(ecs::EQuestStatus::Running);
  quest->isStatusUpdated(true);

  const IQuestBuilder& builder = *quest->questBuilder().Value;
  for (IPreStartAction* action : builder.PreStartActions()) action->Execute(builder.LocationName());
  // Asked for after the pre-start actions, so that things they put in place can be marked too.
  _quest.CreateEntity().AddSetMarkerToAllQuestItems(quest->uid().Value, true);
  _action.CreateEntity().AddSetNotesMarkers(false);
}

}  // namespace quests
