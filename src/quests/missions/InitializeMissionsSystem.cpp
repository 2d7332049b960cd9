#include "quests/missions/InitializeMissionsSystem.h"

#include "ecs/model/common/Uid.h"
#include "ecs/model/mission/ActivateMission.h"
#include "ecs/model/mission/MissionRecordIndexes.h"
#include "engine/base/Guard.h"
#include "quests/MissionExtensions.h"

namespace quests {

void InitializeMissionsSystem::Initialize() {
  // A mission that the settings no longer have must not stop the others.
  for (const PersistenceMission& record : _records.GetPersistenceMissions())
    engine::RunGuarded("InitializeMissionsSystem", [&] { Resume(record); });
}

void InitializeMissionsSystem::Resume(const PersistenceMission& record) {
  LeadToLetter(record);
  ecs::MissionEntity& mission =
      CreateMission(_mission, _uids, _models.GetMissionModelById(record.Id), record.Timestamp, record.Status);
  mission.AddMissionRecordIndexes(record.RecordIndexes);
  if (record.Status == ecs::EMissionStatus::Running)
    _mission.CreateEntity().AddActivateMission(mission.uid().Value);
}

// In older games a mission was over in the oasis of the next letter, also for a player who left without that.
void InitializeMissionsSystem::LeadToLetter(const PersistenceMission& record) {
  const core::settings::MissionQuestVo& last = _settings.GetMissionModelById(record.Id).Quests.back();
  if (record.Status != ecs::EMissionStatus::Completed || !last.LetterOfMission ||
      _records.GetPersistenceMission(last.LetterOfMission))
    return;
  _quests.SetQuestStatus(last.Id, ecs::EQuestStatus::Running);
  _records.SetMissionStatus(record.Id, ecs::EMissionStatus::Running);
}

}  // namespace quests
