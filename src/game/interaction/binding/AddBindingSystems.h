/*
 * Declares the function that adds the binding systems to a catalog.
 */
#pragma once

namespace ecs {
class SystemCatalog;
}

namespace game::interaction {

void AddBindingSystems(ecs::SystemCatalog& systems);

}  // namespace game::interaction
