#pragma once

namespace ecs {
class SystemCatalog;
}

namespace game::interaction {

// Carry what the game's systems have to tell to the signal bus and to the screens.
void AddSignalSystems(ecs::SystemCatalog& systems);

}  // namespace game::interaction
