/*
 * Registers the systems that fill, unlock and sweep drop containers and that turn dead enemies
 * into such containers. They are named by type alone, so a new system of this folder must be added
 * to this list.
 */
#include "game/AddSystems.h"

#include "ecs/runtime/SystemCatalog.h"
#include "game/items/drops/FillDropContainerWithItemsSystem.h"
#include "game/items/drops/SetEnemyAsDropContainerSystem.h"
#include "game/items/drops/SweepSystems.h"
#include "game/items/drops/UnlockDropContainerSystem.h"

namespace game::items {

void AddDropSystems(ecs::SystemCatalog& systems) {
  systems.Add<FillDropContainerWithItemsSystem>();
  systems.Add<UnlockDropContainerSystem>();
  systems.Add<SetEnemyAsDropContainerSystem>();
  systems.Add<DestroyAllEmptyDropContainersSystem>();
  systems.Add<DestroyAllEnemyEmptyDropContainersSystem>();
}

}  // namespace game::items
