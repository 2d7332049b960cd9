/*
 * Declares the function that registers the interaction systems in a catalog.
 */
#pragma once

namespace ecs {
class SystemCatalog;
}

namespace game::interaction {

void AddInteractedSystems(ecs::SystemCatalog& systems);

}  // namespace game::interaction
