/*
 * Registers the loot and flying box systems in the catalog; the flying boxes' start system comes
 * before the one that refills their line.
 */
#include "game/AddSystems.h"

#include "ecs/runtime/SystemCatalog.h"
#include "game/world/loot/FlyingBoxInitializeSystem.h"
#include "game/world/loot/FlyingBoxSpawnSystem.h"
#include "game/world/loot/LootInitializeSystem.h"
#include "game/world/loot/LootSpawnSystem.h"
#include "game/world/loot/SpawnLootInParentObjectSystem.h"

namespace game::world {

void AddLootSystems(ecs::SystemCatalog& systems) {
  systems.Add<LootInitializeSystem>();
  systems.Add<LootSpawnSystem>();
  systems.Add<SpawnLootInParentObjectSystem>();
  systems.Add<FlyingBoxInitializeSystem>();
  systems.Add<FlyingBoxSpawnSystem>();
}

}  // namespace game::world
