#include "game/items/slots/AddSlotSystems.h"

#include "ecs/runtime/SystemCatalog.h"
#include "game/items/slots/DragSystems.h"

namespace game::items {

void AddSlotSystems(ecs::SystemCatalog& systems) {
  systems.Add<DragSlotSystem>("DragSlotSystem");
  systems.Add<EndDragSlotSystem>("EndDragSlotSystem");
  systems.Add<DropSlotSystem>("DropSlotSystem");
}

}  // namespace game::items
