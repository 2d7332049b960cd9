/*
 * Finds mission entities by the id of their model, and makes new ones from a model, a status and a
 * timestamp. Both lookups walk a group of the mission context, so there is no index to keep up to
 * date.
 */
#include "quests/MissionExtensions.h"

#include "ecs/model/MissionContext.h"
#include "ecs/model/MissionMatcher.h"
#include "ecs/model/UidGenerator.h"
#include "ecs/model/common/Rewards.h"
#include "ecs/model/common/Uid.h"
#include "ecs/model/mission/MissionModel.h"
#include "ecs/model/mission/MissionStatus.h"
#include "ecs/model/mission/Timestamp.h"
#include "quests/IMissionModel.h"

namespace quests {

using ecs::MissionMatcher;

ecs::MissionEntity* GetMissionById(ecs::MissionContext& missions, std::int64_t missionId) {
  for (ecs::MissionEntity& mission : missions.GetGroup(MissionMatcher::Mission()))
    if (mission.missionModel().Value->Id() == missionId) return &mission;
  // Also reached when the context has no missions at all.
  return nullptr;
}

ecs::MissionEntity& CreateMission(ecs::MissionContext& missions, ecs::UidGenerator& uids,
                                  IMissionModel& model, std::int64_t timestamp, ecs::EMissionStatus status) {
  ecs::MissionEntity& mission = missions.CreateEntity();
  mission.AddUid(uids.Next());
  // The entity keeps a pointer, so the model must live at least as long as the entity.
  mission.AddMissionModel(&model);
  mission.AddMissionStatus(status);
  mission.AddTimestamp(timestamp);
  mission.AddRewards(model.Rewards());
  // Comes last, so that an entity marked as a mission already has its model, which GetMissionById
  // reads without asking.
  mission.isMission(true);
  return mission;
}

bool HasCreatedMission(ecs::MissionContext& missions) {
  return !missions
              .GetGroup(MissionMatcher::AllOf(MissionMatcher::Mission()).NoneOf(MissionMatcher::Destroyed()))
              .IsEmpty();
}

}  // namespace quests
