#include "game/items/destruction/AddDestructionSystems.h"

#include "ecs/runtime/SystemCatalog.h"
#include "game/items/destruction/DestroyChildsSystem.h"
#include "game/items/destruction/DestroyFlyingBoxSystem.h"
#include "game/items/destruction/DestroyItemInContainerSystem.h"
#include "game/items/destruction/DestroyObjectSystem.h"
#include "game/items/destruction/DestroyResourceSystem.h"

namespace game::items {

void AddDestructionSystems(ecs::SystemCatalog& systems) {
  systems.Add<DestroyChildsSystem>("DestroyChildsSystem");
  systems.Add<DestroyFlyingBoxSystem>("DestroyFlyingBoxSystem");
  systems.Add<DestroyObjectSystem>("DestroyObjectSystem");
  systems.Add<DestroyResourceSystem>("DestroyResourceSystem");
  systems.Add<DestroyItemInContainerSystem>("DestroyItemInContainerSystem");
}

}  // namespace game::items
