#pragma once

namespace ecs {
// A forward declaration is enough for a reference parameter.
class SystemCatalog;
}

namespace game::items {

void AddEquipmentSystems(ecs::SystemCatalog& systems);

}  // namespace game::items
