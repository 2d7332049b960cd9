#pragma once

#include <cstdint>

namespace ecs {
class QuestContext;
class QuestEntity;
}  // namespace ecs

namespace quests {

// Null when there is none. A quest that is destroyed at the end of this frame is still found.
ecs::QuestEntity* GetQuestById(ecs::QuestContext& quests, std::int64_t questId);
// Null when none runs.
ecs::QuestEntity* GetFirstRunningQuest(ecs::QuestContext& quests);

}  // namespace quests
