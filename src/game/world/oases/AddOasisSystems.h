/*
 * Declares the function that adds the oasis systems to a catalog.
 */
#pragma once

namespace ecs {
class SystemCatalog;
}

namespace game::world {

void AddOasisSystems(ecs::SystemCatalog& systems);

}  // namespace game::world
