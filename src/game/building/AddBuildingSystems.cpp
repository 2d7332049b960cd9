/*
 * Puts the systems that build a new game's deck and record placed objects into the catalog.
 */
#include "game/AddSystems.h"

#include "ecs/runtime/SystemCatalog.h"
#include "game/building/AddBuildingSystem.h"
#include "game/building/BuildsInitializeSystem.h"

namespace game::building {

void AddBuildingSystems(ecs::SystemCatalog& systems) {
  systems.Add<BuildsInitializeSystem>();
  systems.Add<AddBuildingSystem>();
}

}  // namespace game::building
