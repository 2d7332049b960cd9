#pragma once

#include <cstdint>
#include <vector>

namespace ecs {
class QuestContext;
class QuestEntity;
}  // namespace ecs

namespace quests {

// Null when there is none. A quest that is destroyed at the end of this frame is still found.
ecs::QuestEntity* GetQuestById(ecs::QuestContext& quests, std::int64_t questId);
// Several missions may be under way, and each may have a quest that runs.
std::vector<ecs::QuestEntity*> GetRunningQuests(ecs::QuestContext& quests);

}  // namespace quests
