/*
 * Declares the function that registers the survival systems with a catalog.
 */
#pragma once

namespace ecs {
class SystemCatalog;
}

namespace game::world {

void AddSurvivalSystems(ecs::SystemCatalog& systems);

}  // namespace game::world
