/*
 * Declares the call by which the loot systems enter a catalog.
 */
#pragma once

namespace ecs {
class SystemCatalog;
}

namespace game::world {

void AddLootSystems(ecs::SystemCatalog& systems);

}  // namespace game::world
