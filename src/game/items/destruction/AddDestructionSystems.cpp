/*
 * Adds the five destruction systems to the catalog by their types alone. None is constructed here,
 * so their constructor arguments have to come from elsewhere.
 */
#include "game/AddSystems.h"

#include "ecs/runtime/SystemCatalog.h"
#include "game/items/destruction/DestroyChildsSystem.h"
#include "game/items/destruction/DestroyFlyingBoxSystem.h"
#include "game/items/destruction/DestroyItemInContainerSystem.h"
#include "game/items/destruction/DestroyObjectSystem.h"
#include "game/items/destruction/DestroyResourceSystem.h"

namespace game::items {

void AddDestructionSystems(ecs::SystemCatalog& systems) {
  systems.Add<DestroyChildsSystem>();
  systems.Add<DestroyFlyingBoxSystem>();
  systems.Add<DestroyObjectSystem>();
  systems.Add<DestroyResourceSystem>();
  systems.Add<DestroyItemInContainerSystem>();
}

}  // namespace game::items
