/*
 * Adds a record index to the mission entity and then to the store, so that both hold the same
 * pages.
 */
#include "quests/missions/AddMissionRecordSystem.h"

#include <algorithm>

#include "ecs/model/MissionMatcher.h"
#include "ecs/model/mission/MissionRecordIndexes.h"
#include "quests/MissionExtensions.h"

namespace quests {

AddMissionRecordSystem::AddMissionRecordSystem(ecs::MissionContext& mission,
                                               IMissionPersistenceService& records)
    : RequestSystem(mission, ecs::MissionMatcher::AddMissionRecord()), _mission(mission), _records(records) {}

void AddMissionRecordSystem::CarryOut(const Request& request) {
  ecs::MissionEntity* const mission = GetMissionById(_mission, request.MissionId);
  if (!mission) return;
  std::vector<int> indexes;
  if (mission->hasMissionRecordIndexes()) indexes = mission->missionRecordIndexes().Value;
  // A known index ends here, before either side changes. With 1 and 3 present, 3 does nothing,
  // while 2 gives 1, 3, 2: the order is that of arrival.
  if (std::ranges::count(indexes, request.RecordIndex)) return;
  indexes.push_back(request.RecordIndex);
  mission->ReplaceMissionRecordIndexes(std::move(indexes));
  _records.AddMissionRecord(request.MissionId, request.RecordIndex);
}

}  // namespace quests
