/*
 * Registers the systems that show a dragged stack, end the drag and carry out the drop.
 */
#include "game/AddSystems.h"

#include "ecs/runtime/SystemCatalog.h"
#include "game/items/slots/DragSystems.h"

namespace game::items {

void AddSlotSystems(ecs::SystemCatalog& systems) {
  systems.Add<DragSlotSystem>();
  systems.Add<EndDragSlotSystem>();
  systems.Add<DropSlotSystem>();
}

}  // namespace game::items
