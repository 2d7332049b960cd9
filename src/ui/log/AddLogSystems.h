/*
 * Declares how the log's systems get into a catalog, which needs only a forward declaration here.
 */
#pragma once

namespace ecs {
class SystemCatalog;
}

namespace ui::log {

void AddLogSystems(ecs::SystemCatalog& systems);

}  // namespace ui::log
