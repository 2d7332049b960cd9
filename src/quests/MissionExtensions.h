#pragma once

#include <cstdint>

namespace ecs {
class MissionContext;
class MissionEntity;
}  // namespace ecs

namespace quests {

// Null until the player has begun it. Whether it still runs is another question.
ecs::MissionEntity* GetMissionById(ecs::MissionContext& missions, std::int64_t missionId);

}  // namespace quests
