/*
 * Declares the registration of the systems that handle looking at things.
 */
#pragma once

namespace ecs {
class SystemCatalog;
}

namespace game::interaction {

void AddAimSystems(ecs::SystemCatalog& systems);

}  // namespace game::interaction
