#pragma once

#include "ecs/model/MissionContext.h"
#include "ecs/model/UidGenerator.h"
#include "engine/entities/Systems.h"
#include "quests/IMissionModels.h"
#include "quests/IMissionPersistenceService.h"

namespace quests {

// Creates the missions that the player has begun, also in a new game.
class InitializeMissionsSystem : public engine::entities::IInitializeSystem {
 public:
  InitializeMissionsSystem(ecs::MissionContext& mission, ecs::UidGenerator& uids, IMissionModels& models,
                           IMissionPersistenceService& records)
      : _mission(mission), _uids(uids), _models(models), _records(records) {}

  void Initialize() override;

 private:
  void Resume(const PersistenceMission& record);

  ecs::MissionContext& _mission;
  ecs::UidGenerator& _uids;
  IMissionModels& _models;
  IMissionPersistenceService& _records;
};

}  // namespace quests
