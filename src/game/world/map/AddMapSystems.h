/*
 * Offers the one call that adds the map's systems to a catalog.
 */
#pragma once

namespace ecs {
class SystemCatalog;
}

namespace game::world {

void AddMapSystems(ecs::SystemCatalog& systems);

}  // namespace game::world
