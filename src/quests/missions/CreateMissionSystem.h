#pragma once

#include "core/services/IDateTimeService.h"
#include "ecs/model/MissionContext.h"
#include "ecs/model/UidGenerator.h"
#include "ecs/model/mission/CreateMission.h"
#include "ecs/runtime/RequestSystem.h"
#include "quests/IMissionModels.h"
#include "quests/IMissionPersistenceService.h"

namespace quests {

// Creates the mission of a note that the player has read, unless it exists already.
class CreateMissionSystem : public ecs::RequestSystem<&ecs::MissionEntity::createMission> {
 public:
  CreateMissionSystem(ecs::MissionContext& mission, ecs::UidGenerator& uids, IMissionModels& models,
                      IMissionPersistenceService& records, core::IDateTimeService& dates);

 protected:
  void CarryOut(const Request& request) override;

 private:
  ecs::MissionContext& _mission;
  ecs::UidGenerator& _uids;
  IMissionModels& _models;
  IMissionPersistenceService& _records;
  core::IDateTimeService& _dates;
};

}  // namespace quests
