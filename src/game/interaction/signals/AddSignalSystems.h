#pragma once

namespace ecs {
class SystemCatalog;
}

namespace game::interaction {

// Systems that pass signals of the game on to the signal bus.
void AddSignalSystems(ecs::SystemCatalog& systems);

}  // namespace game::interaction
