/*
 * Declares how the drag and drop systems reach the catalog.
 */
#pragma once

namespace ecs {
class SystemCatalog;
}

namespace game::items {

void AddSlotSystems(ecs::SystemCatalog& systems);

}  // namespace game::items
