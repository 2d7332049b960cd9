#pragma once

#include <cstdint>
#include <vector>

#include "ecs/model/EMissionStatus.h"
#include "engine/describe/Describe.h"

namespace quests {

// A mission that the player has begun, as it is kept.
struct PersistenceMission {
  std::int64_t Id = 0;
  std::int64_t Timestamp = 0;      // when he began it, in ticks
  std::vector<int> RecordIndexes;  // what his diary has learnt on the way, in this order
  ecs::EMissionStatus Status{};
};
DESCRIBE(PersistenceMission, Id, Timestamp, RecordIndexes, Status)

// Remembers the missions for good, also when a new game begins. Each change is stored.
class IMissionPersistenceService {
 public:
  virtual ~IMissionPersistenceService() = default;

  // Saving a mission that exists already, or changing one that does not exist, does nothing but log an error.
  virtual void SaveMission(PersistenceMission mission) = 0;
  virtual void SetMissionStatus(std::int64_t missionId, ecs::EMissionStatus status) = 0;
  virtual void AddMissionRecord(std::int64_t missionId, int recordIndex) = 0;

  // The one of which the player has read last comes last.
  virtual const std::vector<PersistenceMission>& GetPersistenceMissions() = 0;
  virtual const PersistenceMission* GetPersistenceMission(std::int64_t missionId) = 0;  // null when not begun
  virtual const PersistenceMission* GetRunningOrLastMission() = 0;  // null before the first
};

}  // namespace quests
