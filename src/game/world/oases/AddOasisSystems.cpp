/*
 * Registers the systems for oases: first those that bring the oases and their modules into the
 * world, then those that deal with the enemies there.
 */
#include "game/AddSystems.h"

#include "ecs/runtime/SystemCatalog.h"
#include "game/world/map/OasisInitializeSystem.h"
#include "game/world/map/OasisSpawnSystem.h"
#include "game/world/oases/ConfigureEnemyOnOasisSystem.h"
#include "game/world/oases/OasisSpawnEnemySystem.h"
#include "game/world/oases/SetUpOasisModuleSystem.h"
#include "game/world/oases/SetUpOasisSystem.h"
#include "game/world/oases/SpawnEnemySystem.h"
#include "game/world/oases/SpawnFirstOasisModuleWithNoteSystem.h"

namespace game::world {

void AddOasisSystems(ecs::SystemCatalog& systems) {
  systems.Add<OasisInitializeSystem>();
  systems.Add<OasisSpawnSystem>();
  systems.Add<SpawnFirstOasisModuleWithNoteSystem>();
  systems.Add<SetUpOasisSystem>();
  systems.Add<SetUpOasisModuleSystem>();

  // This system and the next both ask for enemies by creating SpawnEnemy actions with the uid of
  // the oasis: this one for a new oasis, the next one over time.
  systems.Add<ConfigureEnemyOnOasisSystem>();
  systems.Add<OasisSpawnEnemySystem>();
  systems.Add<SpawnEnemySystem>();
}

}  // namespace game::world
