/*
 * Moves a mission to Completed or Stopped and asks for its quests to be destroyed. The two
 * requests name their mission differently: completing looks it up by the entity's uid, stopping by
 * the mission's own id, though both fields are called MissionId.
 */
#include "quests/missions/EndMissionSystems.h"

#include "ecs/model/MissionMatcher.h"
#include "ecs/model/mission/MissionModel.h"
#include "ecs/model/mission/MissionStatus.h"
#include "ecs/model/quest/DestroyQuests.h"
#include "quests/IMissionModel.h"
#include "quests/MissionExtensions.h"

namespace quests {

using ecs::EMissionStatus;
using ecs::MissionMatcher;

CompleteMissionSystem::CompleteMissionSystem(ecs::MissionContext& mission, ecs::QuestContext& quest)
    : RequestSystem(mission, MissionMatcher::CompleteMission()), _mission(mission), _quest(quest) {}

void CompleteMissionSystem::CarryOut(const Request& request) {
  ecs::MissionEntity* const mission = _mission.GetEntityWithUid(request.MissionId);
  if (!mission) return;
  mission->ReplaceMissionStatus(EMissionStatus::Completed);
  mission->isStatusUpdated(true);
  // The quests are named by the model's id here, because the request holds just the uid.
  _quest.CreateEntity().AddDestroyQuests(mission->missionModel().Value->Id());
}

StopMissionSystem::StopMissionSystem(ecs::MissionContext& mission, ecs::QuestContext& quest)
    : RequestSystem(mission, MissionMatcher::StopMission()), _mission(mission), _quest(quest) {}

void StopMissionSystem::CarryOut(const Request& request) {
  ecs::MissionEntity* const mission = GetMissionById(_mission, request.MissionId);
  if (!mission) return;
  // A mission that is Created or Completed keeps its status, yet the request to destroy its quests
  // is still made below.
  if (mission->missionStatus().Value == EMissionStatus::Running) {
    mission->ReplaceMissionStatus(EMissionStatus::Stopped);
    mission->isStatusUpdated(true);
  }
  _quest.CreateEntity().AddDestroyQuests(request.MissionId);
}

}  // namespace quests
