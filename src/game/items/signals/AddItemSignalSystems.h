#pragma once

namespace ecs {
class SystemCatalog;
}

namespace game::items {

// Tell the signal bus what has happened in containers, and what the player is offered.
void AddItemSignalSystems(ecs::SystemCatalog& systems);
// Systems that fill or open windows.
void AddOpenContainerSystems(ecs::SystemCatalog& systems);

}  // namespace game::items
