/*
 * Makes the quest entities of a mission, one for each builder of its model. Status and progress
 * come from the saved record if there is one, so a quest goes on where it stood; otherwise a new
 * record is made and saved at once. The entity also gets its condition and its actions from the
 * builder.
 */
#include "quests/course/CreateQuestsSystem.h"

#include "ecs/model/QuestMatcher.h"
#include "ecs/model/common/IdLong.h"
#include "ecs/model/common/Uid.h"
#include "ecs/model/mission/MissionModel.h"
#include "ecs/model/quest/CompleteActions.h"
#include "ecs/model/quest/CompleteCondition.h"
#include "ecs/model/quest/InMission.h"
#include "ecs/model/quest/Progress.h"
#include "ecs/model/quest/QuestBuilder.h"
#include "ecs/model/quest/QuestStatus.h"
#include "quests/IMissionModel.h"
#include "quests/IQuestBuilder.h"

namespace quests {

CreateQuestsSystem::CreateQuestsSystem(ecs::QuestContext& quest, ecs::MissionContext& mission,
                                       ecs::UidGenerator& uids, IQuestPersistenceService& records)
    : RequestSystem(quest, ecs::QuestMatcher::CreateQuests()),
      _quest(quest),
      _mission(mission),
      _uids(uids),
      _records(records) {}

void CreateQuestsSystem::CarryOut(const Request& request) {
  const ecs::MissionEntity* const mission = _mission.GetEntityWithUid(request.MissionUid);
  // The mission may be gone by the time the request is carried out; then there is nothing to
  // create.
  if (!mission) return;
  const IMissionModel& model = *mission->missionModel().Value;
  for (IQuestBuilder* builder : model.QuestBuilders()) Create(*builder, request.MissionUid, model.Id());
}

void CreateQuestsSystem::Create(IQuestBuilder& builder, ecs::Uid missionUid, std::int64_t missionId) {
  // A copy of the record, so nothing done to the store afterwards changes what this entity is
  // given.
  const PersistenceQuest record = RecordOf(builder, missionId);
  ecs::QuestEntity& quest = _quest.CreateEntity();
  quest.AddUid(_uids.Next());
  // The builder belongs to the mission's model and is only pointed to, so the model must live as
  // long as the quest.
  quest.AddQuestBuilder(&builder);
  quest.AddInMission(missionUid);
  quest.AddIdLong(builder.Id());
  quest.AddProgress(record.Progress());
  quest.AddQuestStatus(record.Status);
  // Built for each quest whatever its status, so one that was completed earlier gets a condition
  // too.
  quest.AddCompleteCondition(builder.BuildCompleteCondition());
  quest.AddCompleteActions(builder.CompleteActions());
  // Set last, when all the other components are in place.
  quest.isQuest(true);
}

// Looks for the record by the quest's id alone; the mission's id is only written into a new one.
// An existing record is returned as it is, and its description and total are not refreshed from
// the builder.
PersistenceQuest CreateQuestsSystem::RecordOf(const IQuestBuilder& builder, std::int64_t missionId) {
  if (const PersistenceQuest* const record = _records.GetPersistenceQuest(builder.Id())) return *record;
  PersistenceQuest record{.Id = builder.Id(),
                          .MissionId = missionId,
                          .Description = builder.Description(),
                          .Status = ecs::EQuestStatus::Created,
                          .TotalProgress = builder.GetTotalQuestProgress()};
  // Saved before the quest has started, so the next creation finds this record and does not begin
  // anew.
  _records.SaveQuest(record);
  return record;
}

}  // namespace quests
