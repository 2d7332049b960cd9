#pragma once

namespace ecs {
class SystemCatalog;
}

namespace quests {

// Missions, and the quests that they are made of.
void AddMissionSystems(ecs::SystemCatalog& systems);

}  // namespace quests
