/*
 * Keeps the saved missions through a RecordList, which logs an unknown or repeated id and writes
 * the file. The order of the list matters: the mission that got a record last stands at the end.
 */
#include "quests/records/MissionPersistenceService.h"

namespace quests {

void MissionPersistenceService::SaveMission(PersistenceMission mission) {
  _missions.Add(std::move(mission), "[MissionPersistenceService] SaveMission -> Mission");
}

void MissionPersistenceService::SetMissionStatus(std::int64_t missionId, ecs::EMissionStatus status) {
  _missions.Set(missionId, "[MissionPersistenceService] SetMissionStatus -> No mission",
                [&](PersistenceMission& mission) { mission.Status = status; });
}

void MissionPersistenceService::AddMissionRecord(std::int64_t missionId, int recordIndex) {
  // Comes before Set, whose save also stores the new order: a record for 3 turns 3, 5, 8 into 5,
  // 8, 3.
  _missions.MoveToTheEnd(missionId);
  _missions.Set(missionId, "[MissionPersistenceService] AddMissionRecord -> No mission",
                [&](PersistenceMission& mission) {
                  if (!std::ranges::count(mission.RecordIndexes, recordIndex))
                    mission.RecordIndexes.push_back(recordIndex);
                });
}

// The first running mission wins, wherever it stands; otherwise the last in the list is taken, or
// null if there is none.
const PersistenceMission* MissionPersistenceService::GetRunningOrLastMission() {
  const std::vector<PersistenceMission>& missions = _missions.All();
  if (missions.empty()) return nullptr;
  const auto running = std::ranges::find(missions, ecs::EMissionStatus::Running, &PersistenceMission::Status);
  return running == missions.end() ? &missions.back() : &*running;
}

}  // namespace quests
