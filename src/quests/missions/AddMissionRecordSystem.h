#pragma once

#include "ecs/model/MissionContext.h"
#include "ecs/model/mission/AddMissionRecord.h"
#include "ecs/runtime/RequestSystem.h"
#include "quests/IMissionPersistenceService.h"

namespace quests {

// Adds a page of a mission to the diary, unless it is there already.
class AddMissionRecordSystem : public ecs::RequestSystem<&ecs::MissionEntity::addMissionRecord> {
 public:
  AddMissionRecordSystem(ecs::MissionContext& mission, IMissionPersistenceService& records);

 protected:
  void CarryOut(const Request& request) override;

 private:
  ecs::MissionContext& _mission;
  IMissionPersistenceService& _records;
};

}  // namespace quests
