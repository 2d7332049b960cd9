/*
 * Declares the two systems that end a mission. Each looks the mission up in the mission context
 * and puts the request to destroy quests into the quest context.
 */
#pragma once

#include "ecs/model/MissionContext.h"
#include "ecs/model/QuestContext.h"
#include "ecs/model/mission/CompleteMission.h"
#include "ecs/model/mission/StopMission.h"
#include "ecs/runtime/RequestSystem.h"

// Stop or complete a mission. Both destroy its quests.
namespace quests {

// Completes a mission from whatever status it has. MissionId in its request is the entity's uid.
class CompleteMissionSystem : public ecs::RequestSystem<&ecs::MissionEntity::completeMission> {
 public:
  CompleteMissionSystem(ecs::MissionContext& mission, ecs::QuestContext& quest);

 protected:
  void CarryOut(const Request& request) override;

 private:
  ecs::MissionContext& _mission;
  ecs::QuestContext& _quest;
};

// Marks a mission as stopped just when it is running.
class StopMissionSystem : public ecs::RequestSystem<&ecs::MissionEntity::stopMission> {
 public:
  StopMissionSystem(ecs::MissionContext& mission, ecs::QuestContext& quest);

 protected:
  void CarryOut(const Request& request) override;

 private:
  ecs::MissionContext& _mission;
  ecs::QuestContext& _quest;
};

}  // namespace quests
