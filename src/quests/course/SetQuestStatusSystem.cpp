/*
 * Reacts to changed quest statuses: writes the status to the records, then fires a signal if the
 * quest has started or been completed. Other systems replace the status and raise the
 * isStatusUpdated flag; the filter lets only flagged quests through, so a status set without the
 * flag is neither stored nor announced here.
 */
#include "quests/course/SetQuestStatusSystem.h"

#include "ecs/model/QuestMatcher.h"
#include "ecs/model/common/IdLong.h"
#include "ecs/model/mission/MissionModel.h"
#include "ecs/model/quest/InMission.h"
#include "ecs/model/quest/QuestBuilder.h"
#include "ecs/model/quest/QuestStatus.h"
#include "engine/base/Errors.h"
#include "quests/IMissionModel.h"
#include "quests/IQuestBuilder.h"
#include "quests/MissionSignals.h"

namespace quests {

SetQuestStatusSystem::SetQuestStatusSystem(ecs::QuestContext& quest, ecs::MissionContext& mission,
                                           IQuestPersistenceService& records,
                                           engine::compose::SignalBus& signals)
    : ReactiveSystem(quest, {ecs::QuestMatcher::QuestStatus().Added()}),
      _mission(mission),
      _records(records),
      _signals(signals) {}

void SetQuestStatusSystem::React(engine::entities::EntitySpan<ecs::QuestEntity> quests) {
  for (ecs::QuestEntity& quest : quests) {
    // Lowered before the store and the signals, so that a flag raised again by code these reach is
    // not wiped out.
    quest.isStatusUpdated(false);
    _records.SetQuestStatus(quest.idLong().Value, quest.questStatus().Value);
    Tell(quest);
  }
}

void SetQuestStatusSystem::Tell(const ecs::QuestEntity& quest) {
  const std::string& name = quest.questBuilder().Value->Name();
  const ecs::MissionEntity* const mission = _mission.GetEntityWithUid(quest.inMission().MissionUid);
  // A mission that is gone gives an empty name; the signal is fired all the same.
  const std::string missionName = mission ? mission->missionModel().Value->Name() : "";
  // Created and Stopped are stored but not announced. A quest that goes from Stopped back to
  // Running fires the started signal again.
  switch (quest.questStatus().Value) {
    case ecs::EQuestStatus::Created:
    case ecs::EQuestStatus::Stopped:
      return;
    case ecs::EQuestStatus::Running:
      return _signals.Fire(signals::SignalMissionQuestStarted{name, missionName});
    case ecs::EQuestStatus::Completed:
      return _signals.Fire(signals::SignalMissionQuestCompleted{name, missionName});
  }
  // Reached only by a value that is none of the four statuses above.
  throw engine::OutOfRangeError("status");
}

}  // namespace quests
