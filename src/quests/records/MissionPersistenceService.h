/*
 * Binds the mission interface to a list of records kept in one file; reads are answered straight
 * from that list.
 */
#pragma once

#include "quests/IMissionPersistenceService.h"
#include "quests/records/RecordList.h"

namespace quests {

// Root of the stored data; its one list is what RecordList works on.
struct MissionFile {
  std::vector<PersistenceMission> Missions;
};
DESCRIBE(MissionFile, Missions)

class MissionPersistenceService : public IMissionPersistenceService {
 public:
  explicit MissionPersistenceService(core::IDao<MissionFile>& dao) : _missions(dao) {}

  void SaveMission(PersistenceMission mission) override;
  void SetMissionStatus(std::int64_t missionId, ecs::EMissionStatus status) override;
  void AddMissionRecord(std::int64_t missionId, int recordIndex) override;
  const std::vector<PersistenceMission>& GetPersistenceMissions() override { return _missions.All(); }
  // Points into the list, so don't keep it across calls that add or reorder missions. Null if the
  // id is unknown.
  const PersistenceMission* GetPersistenceMission(std::int64_t missionId) override {
    return _missions.Find(missionId);
  }
  const PersistenceMission* GetRunningOrLastMission() override;

 private:
  RecordList<MissionFile, &MissionFile::Missions> _missions;
};

}  // namespace quests
