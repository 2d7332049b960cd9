#pragma once

namespace ecs {
class SystemCatalog;
}

namespace quests {

// The course of a quest, from the first word to the tick.
void AddQuestSystems(ecs::SystemCatalog& systems);

}  // namespace quests
