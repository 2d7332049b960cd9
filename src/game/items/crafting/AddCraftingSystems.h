#pragma once

namespace ecs {
class SystemCatalog;
}

namespace game::items {

void AddCraftingSystems(ecs::SystemCatalog& systems);
// Systems that show the player what crafting has changed.
void AddCraftSignalSystems(ecs::SystemCatalog& systems);

}  // namespace game::items
