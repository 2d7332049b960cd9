/*
 * Registers the system that shows a fading copy of picked-up things.
 */
#include "game/AddSystems.h"

#include "ecs/runtime/SystemCatalog.h"
#include "game/items/preview/PreviewObjectWhenDestroyedSystem.h"

namespace game::items {

void AddPreviewSystems(ecs::SystemCatalog& systems) {
  systems.Add<PreviewObjectWhenDestroyedSystem>();
}

}  // namespace game::items
