#pragma once

#include <cstdint>

namespace ecs {
class QuestContext;
class QuestEntity;
}  // namespace ecs

namespace quests {

// Null when there is none. A quest that ends in this frame still counts.
ecs::QuestEntity* GetQuestById(ecs::QuestContext& quests, std::int64_t questId);
ecs::QuestEntity* GetFirstRunningQuest(ecs::QuestContext& quests);

}  // namespace quests
