#pragma once

namespace ecs {
class SystemCatalog;
}

// Each subject adds its systems to the catalog. When they run, the SystemList says.
namespace quests {
void AddDiarySystems(ecs::SystemCatalog& systems);
void AddMissionSystems(ecs::SystemCatalog& systems);
void AddNoteSystems(ecs::SystemCatalog& systems);
// The course of a quest, from the first word to the tick.
void AddQuestSystems(ecs::SystemCatalog& systems);
}  // namespace quests
