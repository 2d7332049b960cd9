/*
 * Declares the call that adds the preview systems to a catalog.
 */
#pragma once

namespace ecs {
class SystemCatalog;
}

namespace game::items {

void AddPreviewSystems(ecs::SystemCatalog& systems);

}  // namespace game::items
