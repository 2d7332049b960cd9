/*
 * Declares the function that registers the mission and quest systems.
 */
#pragma once

namespace ecs {
class SystemCatalog;
}

namespace quests {

void AddMissionSystems(ecs::SystemCatalog& systems);

}  // namespace quests
