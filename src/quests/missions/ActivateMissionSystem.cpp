/*
 * Sets a mission running and picks the one quest to go on with. CarryOut finds the mission by uid,
 * asks for its quests to be created and lets FindNext choose by the stored statuses. The outcome
 * is a request to complete the mission, a request to start a quest, or nothing while a stopped
 * quest waits for its oasis.
 */
#include "quests/missions/ActivateMissionSystem.h"

#include "ecs/model/MissionMatcher.h"
#include "ecs/model/common/Uid.h"
#include "ecs/model/mission/CompleteMission.h"
#include "ecs/model/mission/MissionModel.h"
#include "ecs/model/mission/MissionStatus.h"
#include "ecs/model/quest/CreateQuests.h"
#include "ecs/model/quest/StartQuest.h"
#include "quests/IMissionModel.h"
#include "quests/IQuestBuilder.h"
#include "quests/builders/QuestUtils.h"

namespace quests {

using ecs::EMissionStatus;
using ecs::EQuestStatus;

ActivateMissionSystem::ActivateMissionSystem(ecs::GameContext& game, ecs::MissionContext& mission,
                                             ecs::QuestContext& quest, IQuestPersistenceService& records)
    : RequestSystem(mission, ecs::MissionMatcher::ActivateMission()),
      _game(game),
      _mission(mission),
      _quest(quest),
      _records(records) {}

void ActivateMissionSystem::CarryOut(const Request& request) {
  ecs::MissionEntity* const mission = _mission.GetEntityWithUid(request.MissionUid);
  // Without the second test a completed mission would go back to Running.
  if (!mission || mission->missionStatus().Value == EMissionStatus::Completed) return;
  mission->ReplaceMissionStatus(EMissionStatus::Running);
  // SetMissionStatusSystem skips a mission without this flag, so the new status would be neither
  // stored nor signalled.
  mission->isStatusUpdated(true);
  _quest.CreateEntity().AddCreateQuests(request.MissionUid);

  const std::vector<IQuestBuilder*>& quests = mission->missionModel().Value->QuestBuilders();
  // The first quest starts even if it is stopped and its oasis is away; a later one is held back.
  // An empty list gives null too, so front is not called on it.
  const IQuestBuilder* const next = FindNext(quests);
  if (!next)  // the game was ended right after the last quest
    _mission.CreateEntity().AddCompleteMission(request.MissionUid);
  else if (next == quests.front() || !WaitsForOasis(*next))
    _quest.CreateEntity().AddStartQuest(next->Id());
}

// A stopped quest starts when its oasis comes back.
bool ActivateMissionSystem::WaitsForOasis(const IQuestBuilder& quest) {
  return StatusOf(quest) == EQuestStatus::Stopped && !GetOasisByName(_game, quest.LocationName());
}

// A running quest wins over an earlier unfinished one: Created, Running gives the second. With
// none running, Completed, Stopped, Created also gives the second.
const IQuestBuilder* ActivateMissionSystem::FindNext(const std::vector<IQuestBuilder*>& quests) {
  for (const IQuestBuilder* quest : quests)
    if (StatusOf(*quest) == EQuestStatus::Running) return quest;
  for (const IQuestBuilder* quest : quests)
    if (StatusOf(*quest) != EQuestStatus::Completed) return quest;
  return nullptr;
}

// A quest without a record counts as Created, so a new mission begins with its first quest.
EQuestStatus ActivateMissionSystem::StatusOf(const IQuestBuilder& quest) {
  return _records.GetQuestStatus(quest.Id()).value_or(EQuestStatus::Created);
}

}  // namespace quests
