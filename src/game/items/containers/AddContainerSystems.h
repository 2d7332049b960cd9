/*
 * Declares the function that adds the container systems to a catalog.
 */
#pragma once

namespace ecs {
class SystemCatalog;
}

namespace game::items {

void AddContainerSystems(ecs::SystemCatalog& systems);

}  // namespace game::items
