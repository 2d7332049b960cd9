#include "game/world/loot/AddLootSystems.h"

#include "ecs/runtime/SystemCatalog.h"
#include "game/world/loot/FlyingBoxInitializeSystem.h"
#include "game/world/loot/FlyingBoxSpawnSystem.h"
#include "game/world/loot/LootInitializeSystem.h"
#include "game/world/loot/LootSpawnSystem.h"
#include "game/world/loot/SpawnLootInParentObjectSystem.h"

namespace game::world {

void AddLootSystems(ecs::SystemCatalog& systems) {
  systems.Add<LootInitializeSystem>("LootInitializeSystem");
  systems.Add<LootSpawnSystem>("LootSpawnSystem");
  systems.Add<SpawnLootInParentObjectSystem>("SpawnLootInParentObjectSystem");
  systems.Add<FlyingBoxInitializeSystem>("FlyingBoxInitializeSystem");
  systems.Add<FlyingBoxSpawnSystem>("FlyingBoxSpawnSystem");
}

}  // namespace game::world
