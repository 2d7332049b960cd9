/*
 * Declares the function that registers the input systems.
 */
#pragma once

namespace ecs {
class SystemCatalog;
}

namespace game::input {

void AddInputSystems(ecs::SystemCatalog& systems);

}  // namespace game::input
