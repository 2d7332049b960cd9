/*
 * Declares the function that adds the match systems to a catalog.
 */
#pragma once

namespace ecs {
class SystemCatalog;
}

namespace game::world {

void AddMatchSystems(ecs::SystemCatalog& systems);

}  // namespace game::world
