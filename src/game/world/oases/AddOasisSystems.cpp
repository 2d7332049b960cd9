#include "game/world/oases/AddOasisSystems.h"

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
  systems.Add<OasisInitializeSystem>("OasisInitializeSystem");
  systems.Add<OasisSpawnSystem>("OasisSpawnSystem");
  systems.Add<SpawnFirstOasisModuleWithNoteSystem>("SpawnFirstOasisModuleWithNoteSystem");
  systems.Add<SetUpOasisSystem>("SetUpOasisSystem");
  systems.Add<SetUpOasisModuleSystem>("SetUpOasisModuleSystem");

  systems.Add<ConfigureEnemyOnOasisSystem>("ConfigureEnemyOnOasisSystem");
  systems.Add<OasisSpawnEnemySystem>("OasisSpawnEnemySystem");
  systems.Add<SpawnEnemySystem>("SpawnEnemySystem");
}

}  // namespace game::world
