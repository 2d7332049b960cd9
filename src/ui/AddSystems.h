#pragma once

namespace ecs {
class SystemCatalog;
}

// Each subject adds its systems to the catalog. When they run, the SystemList says.
namespace ui::debug {
// What only developers need while they play. A release build has none of it.
void AddDebugSystems(ecs::SystemCatalog& systems);
}  // namespace ui::debug

namespace ui::log {
void AddLogSystems(ecs::SystemCatalog& systems);
}  // namespace ui::log

namespace ui::markers {
void AddMarkerSystems(ecs::SystemCatalog& systems);
}  // namespace ui::markers
