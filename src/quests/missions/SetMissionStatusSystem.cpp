/*
 * Carries changed mission statuses to the store and the bus. Other systems replace the status and
 * raise the flag; React lowers the flag, stores the status under the model's id and lets Tell fire
 * the signal that fits.
 */
#include "quests/missions/SetMissionStatusSystem.h"

#include "ecs/model/MissionMatcher.h"
#include "ecs/model/mission/MissionModel.h"
#include "ecs/model/mission/MissionStatus.h"
#include "engine/base/Errors.h"
#include "quests/IMissionModel.h"
#include "quests/MissionSignals.h"

namespace quests {

SetMissionStatusSystem::SetMissionStatusSystem(ecs::MissionContext& mission,
                                               IMissionPersistenceService& records,
                                               engine::compose::SignalBus& signals)
    : ReactiveSystem(mission, {ecs::MissionMatcher::MissionStatus().Added()}),
      _records(records),
      _signals(signals) {}

void SetMissionStatusSystem::React(engine::entities::EntitySpan<ecs::MissionEntity> missions) {
  for (ecs::MissionEntity& mission : missions) {
    // Lowered before the signal goes out. If a listener changes the status again, the flag it
    // raises is not wiped afterwards.
    mission.isStatusUpdated(false);
    // A mission that was created and activated before this runs is Running here, so just
    // SignalMissionStarted is fired.
    const ecs::EMissionStatus status = mission.missionStatus().Value;
    const IMissionModel& model = *mission.missionModel().Value;
    // Stored first, so a listener that asks for the status finds the new one.
    _records.SetMissionStatus(model.Id(), status);
    Tell(status, model.Name());
  }
}

void SetMissionStatusSystem::Tell(ecs::EMissionStatus status, const std::string& name) {
  switch (status) {
    case ecs::EMissionStatus::Created:
      return _signals.Fire(signals::SignalMissionCreated{name});
    case ecs::EMissionStatus::Stopped:
      return _signals.Fire(signals::SignalMissionStopped{name});
    case ecs::EMissionStatus::Running:
      return _signals.Fire(signals::SignalMissionStarted{name});
    case ecs::EMissionStatus::Completed:
      return _signals.Fire(signals::SignalMissionCompleted{name});
  }
  // Reached by a value outside the four cases.
  throw engine::OutOfRangeError("status");
}

}  // namespace quests
