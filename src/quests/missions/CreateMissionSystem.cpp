/*
 * Builds the entity of a requested mission, asks for its activation and stores its first record. A
 * mission that already has an entity is left as it is, so a repeated request does not reset its
 * status or time.
 */
#include "quests/missions/CreateMissionSystem.h"

#include "ecs/model/MissionMatcher.h"
#include "ecs/model/common/Uid.h"
#include "ecs/model/mission/ActivateMission.h"
#include "quests/MissionExtensions.h"

namespace quests {

CreateMissionSystem::CreateMissionSystem(ecs::MissionContext& mission, ecs::UidGenerator& uids,
                                         IMissionModels& models, IMissionPersistenceService& records,
                                         core::IDateTimeService& dates)
    : RequestSystem(mission, ecs::MissionMatcher::CreateMission()),
      _mission(mission),
      _uids(uids),
      _models(models),
      _records(records),
      _dates(dates) {}

void CreateMissionSystem::CarryOut(const Request& request) {
  if (GetMissionById(_mission, request.MissionId)) return;
  constexpr auto status = ecs::EMissionStatus::Created;
  // Read once, so the entity and the record carry the same time.
  const std::int64_t now = _dates.UtcNow().Ticks;
  ecs::MissionEntity& mission =
      CreateMission(_mission, _uids, _models.GetMissionModelById(request.MissionId), now, status);
  mission.isStatusUpdated(true);
  // Activation looks the mission up by the uid of its entity, not by the mission id of the
  // request.
  _mission.CreateEntity().AddActivateMission(mission.uid().Value);
  _records.SaveMission({.Id = request.MissionId, .Timestamp = now, .Status = status});
}

}  // namespace quests
