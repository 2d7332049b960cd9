#pragma once

#include "ecs/model/MissionContext.h"
#include "engine/compose/SignalBus.h"
#include "engine/entities/ReactiveSystem.h"
#include "quests/IMissionPersistenceService.h"

namespace quests {

// Stores a mission's status and fires its signals once a frame, with the last status of that frame.
class SetMissionStatusSystem : public engine::entities::ReactiveSystem<ecs::MissionEntity> {
 public:
  SetMissionStatusSystem(ecs::MissionContext& mission, IMissionPersistenceService& records,
                         engine::compose::SignalBus& signals);

 protected:
  bool Filter(ecs::MissionEntity& mission) override {
    return mission.isMission() && mission.isStatusUpdated() && mission.hasMissionStatus() &&
           !mission.isDestroyed();
  }
  void React(engine::entities::EntitySpan<ecs::MissionEntity> missions) override;

 private:
  void Tell(ecs::EMissionStatus status, const std::string& name);

  IMissionPersistenceService& _records;
  engine::compose::SignalBus& _signals;
};

}  // namespace quests
