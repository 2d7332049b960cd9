#pragma once

namespace ecs {
class SystemCatalog;
}

namespace ui::markers {

void AddMarkerSystems(ecs::SystemCatalog& systems);

}  // namespace ui::markers
