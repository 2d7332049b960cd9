/*
 * Lets callers add the building systems without including their headers.
 */
#pragma once

namespace ecs {
class SystemCatalog;
}

namespace game::building {

void AddBuildingSystems(ecs::SystemCatalog& systems);

}  // namespace game::building
