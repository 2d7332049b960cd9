#pragma once

namespace ecs {
class SystemCatalog;
}

namespace game::world {

// Enemies, the ground that they walk on, and the noise that wakes them.
void AddEnemySystems(ecs::SystemCatalog& systems);

}  // namespace game::world
