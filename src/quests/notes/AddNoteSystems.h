/*
 * Declares the function that registers the note systems.
 */
#pragma once

namespace ecs {
class SystemCatalog;
}

namespace quests {

void AddNoteSystems(ecs::SystemCatalog& systems);

}  // namespace quests
