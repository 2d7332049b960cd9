/*
 * Declares the function that adds the attack systems to a catalog.
 */
#pragma once

namespace ecs {
class SystemCatalog;
}

namespace game::interaction {

void AddAttackSystems(ecs::SystemCatalog& systems);

}  // namespace game::interaction
