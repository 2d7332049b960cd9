/*
 * Declares the call that registers the player's systems in a catalog.
 */
#pragma once

namespace ecs {
class SystemCatalog;
}

namespace game::world {

void AddPlayerSystems(ecs::SystemCatalog& systems);

}  // namespace game::world
