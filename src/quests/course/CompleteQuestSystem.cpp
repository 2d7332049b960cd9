/*
 * Carries out requests to complete a quest. The quest is marked as completed and ticked off, its
 * condition stops, its actions run, and then a save and the removal of its markers are requested.
 * When no quest of the mission is left open, the completion of the mission is requested as well.
 * Later steps rely on the status having been set first.
 */
#include "quests/course/CompleteQuestSystem.h"

#include "ecs/model/QuestMatcher.h"
#include "ecs/model/action/SetNotesMarkers.h"
#include "ecs/model/mission/CompleteMission.h"
#include "ecs/model/quest/CompleteActions.h"
#include "ecs/model/quest/CompleteCondition.h"
#include "ecs/model/quest/InMission.h"
#include "ecs/model/quest/QuestStatus.h"
#include "ecs/model/quest/SetMarkerToAllQuestItems.h"
#include "quests/ICompleteAction.h"
#include "quests/IGameQuestCondition.h"
#include "quests/MissionSignals.h"

namespace quests {

using ecs::EQuestStatus;

CompleteQuestSystem::CompleteQuestSystem(ecs::QuestContext& quest, ecs::MissionContext& mission,
                                         ecs::ActionContext& action, engine::compose::SignalBus& signals)
    : RequestSystem(quest, ecs::QuestMatcher::CompleteQuest()),
      _quest(quest),
      _mission(mission),
      _action(action),
      _signals(signals) {}

void CompleteQuestSystem::CarryOut(const Request& request) {
  ecs::QuestEntity* const quest = _quest.GetEntityWithUid(request.QuestUid);
  // A second request for the same quest ends here, so its actions do not run twice. So does a
  // request for a quest that is gone.
  if (!quest || quest->questStatus().Value == EQuestStatus::Completed) return;
  // Set before the signal, so that listeners see the quest as completed, and before
  // IsAllCompleted, which counts this quest too and would otherwise find it open.
  quest->ReplaceQuestStatus(EQuestStatus::Completed);
  quest->isStatusUpdated(true);
  _signals.Fire(signals::SignalTickOffQuest{quest});
  // The condition stops listening before the actions run, so what they change in the world no
  // longer reaches it.
  quest->completeCondition().Value->Clear();
  if (quest->hasCompleteActions())
    for (ICompleteAction* action : quest->completeActions().Value) action->Execute();
  // A crash must not take back what he has just done.
  _action.CreateEntity().isSaveGame(true);
  _quest.CreateEntity().AddSetMarkerToAllQuestItems(request.QuestUid, false);

  const ecs::Uid mission = quest->inMission().MissionUid;
  if (!IsAllCompleted(mission)) return;
  _mission.CreateEntity().AddCompleteMission(mission);
  _action.CreateEntity().AddSetNotesMarkers(true);
}

// True for a mission without quests, but CarryOut asks only about the mission of a quest it has
// just completed.
bool CompleteQuestSystem::IsAllCompleted(ecs::Uid missionUid) const {
  for (const ecs::QuestEntity& quest : _quest.GetEntitiesWithInMission(missionUid))
    if (quest.questStatus().Value != EQuestStatus::Completed) return false;
  return true;
}

}  // namespace quests
