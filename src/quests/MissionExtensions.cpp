#include "quests/MissionExtensions.h"

#include "ecs/model/MissionContext.h"
#include "ecs/model/MissionMatcher.h"
#include "ecs/model/mission/MissionModel.h"
#include "quests/IMissionModel.h"

namespace quests {

ecs::MissionEntity* GetMissionById(ecs::MissionContext& missions, std::int64_t missionId) {
  for (ecs::MissionEntity& mission : missions.GetGroup(ecs::MissionMatcher::Mission()))
    if (mission.missionModel().Value->Id() == missionId) return &mission;
  return nullptr;
}

}  // namespace quests
