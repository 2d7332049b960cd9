/*
 * Declares the function that adds the tutorial systems to a catalog.
 */
#pragma once

namespace ecs {
class SystemCatalog;
}

namespace tutorial {

void AddTutorialSystems(ecs::SystemCatalog& systems);

}  // namespace tutorial
