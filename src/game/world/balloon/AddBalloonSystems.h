/*
 * Declares the one function through which the balloon's systems get into a catalog.
 */
#pragma once

namespace ecs {
class SystemCatalog;
}

namespace game::world {

void AddBalloonSystems(ecs::SystemCatalog& systems);

}  // namespace game::world
