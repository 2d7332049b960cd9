/*
 * Finds a mission in the settings and gives out its one playable model.
 */
#include "quests/builders/MissionModels.h"

namespace quests {

IMissionModel& MissionModels::GetMissionModelById(std::int64_t missionId) {
  const core::settings::MissionVo& mission = _missions.GetMissionModelById(missionId);
  // The model is built at the first request for an id; later requests find it in the map and build
  // nothing.
  return _models.try_emplace(missionId, mission, _world).first->second;
}

}  // namespace quests
