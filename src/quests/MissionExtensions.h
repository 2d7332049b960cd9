#pragma once

#include <cstdint>

#include "ecs/model/EMissionStatus.h"

namespace ecs {
class MissionContext;
class MissionEntity;
class UidGenerator;
}  // namespace ecs

namespace quests {

class IMissionModel;

// Null until the player has begun it. Whether it still runs is another question.
ecs::MissionEntity* GetMissionById(ecs::MissionContext& missions, std::int64_t missionId);

// Creates the entity without firing a signal.
ecs::MissionEntity& CreateMission(ecs::MissionContext& missions, ecs::UidGenerator& uids,
                                  IMissionModel& model, std::int64_t timestamp, ecs::EMissionStatus status);

bool HasCreatedMission(ecs::MissionContext& missions);

}  // namespace quests
