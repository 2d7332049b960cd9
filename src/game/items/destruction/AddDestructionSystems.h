/*
 * Declares the function that puts the destruction systems into the catalog.
 */
#pragma once

namespace ecs {
class SystemCatalog;
}

namespace game::items {

void AddDestructionSystems(ecs::SystemCatalog& systems);

}  // namespace game::items
