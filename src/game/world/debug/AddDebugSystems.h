#pragma once

namespace ecs {
class SystemCatalog;
}

namespace game::world {

// What only developers need while they play. A release build has none of it.
void AddDebugSystems(ecs::SystemCatalog& systems);

}  // namespace game::world
