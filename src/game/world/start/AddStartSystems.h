#pragma once

namespace ecs {
class SystemCatalog;
}

namespace game::world {

// Systems that set up a new or loaded world.
void AddStartSystems(ecs::SystemCatalog& systems);

}  // namespace game::world
