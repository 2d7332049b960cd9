#pragma once

#include "ecs/model/MissionContext.h"
#include "ecs/model/mission/AddMissionRecord.h"
#include "quests/IMissionPersistenceService.h"
#include "quests/RequestSystem.h"

namespace quests {

// The diary learns something of a mission, once.
class AddMissionRecordSystem : public RequestSystem<&ecs::MissionEntity::addMissionRecord> {
 public:
  AddMissionRecordSystem(ecs::MissionContext& mission, IMissionPersistenceService& records);

 protected:
  void CarryOut(const Request& request) override;

 private:
  ecs::MissionContext& _mission;
  IMissionPersistenceService& _records;
};

}  // namespace quests
