/*
 * Registers the systems that fill a new map, spawn things on it, move it and clear it.
 */
#include "game/AddSystems.h"

#include "ecs/runtime/SystemCatalog.h"
#include "game/world/map/DespawnInAirSystem.h"
#include "game/world/map/DespawnOnGroundSystem.h"
#include "game/world/map/EnvironmentInitializeSystem.h"
#include "game/world/map/EnvironmentSpawnSystem.h"
#include "game/world/map/InterestPointInitializeSystem.h"
#include "game/world/map/InterestPointSpawnSystem.h"
#include "game/world/map/MapInitializeSystem.h"
#include "game/world/map/MapMoveSystem.h"
#include "game/world/map/ReplaceMapSystem.h"

namespace game::world {

void AddMapSystems(ecs::SystemCatalog& systems) {
  systems.Add<EnvironmentInitializeSystem>();
  systems.Add<InterestPointInitializeSystem>();
  systems.Add<MapInitializeSystem>();
  systems.Add<InterestPointSpawnSystem>();
  systems.Add<EnvironmentSpawnSystem>();
  // Writes the ground speed that the two spawn systems above and DespawnOnGroundSystem below read,
  // so keep its place in the list in mind when adding a system that depends on movement.
  systems.Add<MapMoveSystem>();
  systems.Add<ReplaceMapSystem>();
  systems.Add<DespawnOnGroundSystem>();
  systems.Add<DespawnInAirSystem>();
}

}  // namespace game::world
