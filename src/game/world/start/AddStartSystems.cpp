/*
 * Registers the systems that prepare the world at the start with the catalog.
 */
#include "game/AddSystems.h"

#include "ecs/runtime/SystemCatalog.h"
#include "game/world/start/FuelBurnerInitializeSystem.h"
#include "game/world/start/InitializeFuelInContainerItemByCountSystem.h"
#include "game/world/start/ParentSystem.h"
#include "game/world/start/RegularStationInitializeSystem.h"
#include "game/world/start/SpawnInitializeSystem.h"

namespace game::world {

void AddStartSystems(ecs::SystemCatalog& systems) {
  systems.Add<SpawnInitializeSystem>();
  // Needs the player as owner of the station and does nothing without him; in a new game
  // SpawnInitializeSystem creates him.
  systems.Add<RegularStationInitializeSystem>();
  systems.Add<FuelBurnerInitializeSystem>();
  systems.Add<InitializeFuelInContainerItemByCountSystem>();
  systems.Add<ParentSystem>();
}

}  // namespace game::world
