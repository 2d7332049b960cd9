/*
 * Declares the call that adds the weapon systems to a catalog.
 */
#pragma once

namespace ecs {
class SystemCatalog;
}

namespace game::world {

void AddWeaponSystems(ecs::SystemCatalog& systems);

}  // namespace game::world
