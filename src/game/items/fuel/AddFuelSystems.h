/*
 * Adds the systems that handle fuel slots to a catalog.
 */
#pragma once

namespace ecs {
class SystemCatalog;
}

namespace game::items {

void AddFuelSystems(ecs::SystemCatalog& systems);

}  // namespace game::items
