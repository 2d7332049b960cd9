#pragma once

namespace ecs {
class SystemCatalog;
}

namespace game::world {

// How a world begins, and how its things come to hang from each other.
void AddStartSystems(ecs::SystemCatalog& systems);

}  // namespace game::world
