/*
 * Declares the call that adds the placement systems to a catalog.
 */
#pragma once

namespace ecs {
class SystemCatalog;
}

namespace game::building {

void AddPlacementSystems(ecs::SystemCatalog& systems);

}  // namespace game::building
