#pragma once

namespace ecs {
class SystemCatalog;
}

namespace game::items {

void AddCraftingSystems(ecs::SystemCatalog& systems);
// These know the windows and the objects in the scene.
void AddCraftSignalSystems(ecs::SystemCatalog& systems);

}  // namespace game::items
