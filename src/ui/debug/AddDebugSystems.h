#pragma once

namespace ecs {
class SystemCatalog;
}

namespace ui::debug {

// What only developers need while they play. A release build has none of it.
void AddDebugSystems(ecs::SystemCatalog& systems);

}  // namespace ui::debug
