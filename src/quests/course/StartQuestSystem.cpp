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
#include "quests/MissionSignals.h"
#include "quests/QuestExtensions.h"
#include "quests/builders/QuestUtils.h"

namespace quests {

StartQuestSystem::StartQuestSystem(ecs::QuestContext& quest, ecs::GameContext& game,
                                   ecs::ActionContext& action, engine::compose::SignalBus& signals)
    : RequestSystem(quest, ecs::QuestMatcher::StartQuest()),
      _quest(quest),
      _game(game),
      _action(action),
      _signals(signals) {}

void StartQuestSystem::CarryOut(const Request& request) {
  ecs::QuestEntity* const quest = GetQuestById(_quest, request.QuestId);
  if (!quest || quest->questStatus().Value == ecs::EQuestStatus::Completed) return;
  quest->completeCondition().Value->Configure(request.QuestId);
  quest->ReplaceQuestStatus(ecs::EQuestStatus::Running);
  quest->isStatusUpdated(true);

  const IQuestBuilder& builder = *quest->questBuilder().Value;
  for (IPreStartAction* action : builder.PreStartActions()) action->Execute(builder.LocationName());
  _quest.CreateEntity().AddSetMarkerToAllQuestItems(quest->uid().Value, true);
  _signals.Fire(signals::SignalShowQuest{&ToShow(*quest)});
  _action.CreateEntity().AddSetNotesMarkers(false);
}

// One that can be done here comes before one that starts far away, as several do after a restart.
ecs::QuestEntity& StartQuestSystem::ToShow(ecs::QuestEntity& started) const {
  if (IsOasisThere(started)) return started;
  for (ecs::QuestEntity* other : GetRunningQuests(_quest))
    if (IsOasisThere(*other)) return *other;
  return started;
}

bool StartQuestSystem::IsOasisThere(const ecs::QuestEntity& quest) const {
  return GetOasisByName(_game, quest.questBuilder().Value->LocationName());
}

}  // namespace quests
