/*
 * Declares the one entry point through which the marker systems reach a catalog.
 */
#pragma once

namespace ecs {
class SystemCatalog;
}

namespace game::interaction {

void AddMarkerSystems(ecs::SystemCatalog& systems);

}  // namespace game::interaction
