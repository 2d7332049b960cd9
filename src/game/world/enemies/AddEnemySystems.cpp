#include "game/world/enemies/AddEnemySystems.h"

#include "ecs/runtime/SystemCatalog.h"
#include "game/world/enemies/AiAttackingSystem.h"
#include "game/world/enemies/AiBTreeSystem.h"
#include "game/world/enemies/AiBakeNavMeshSystem.h"
#include "game/world/enemies/AiInitializeSystem.h"
#include "game/world/enemies/AiUpdatePositionSystem.h"
#include "game/world/enemies/CalculateFurnitureContainerObstacleAreaSystem.h"
#include "game/world/enemies/DestroyNoiseSystem.h"
#include "game/world/enemies/NoiseDieDownSystem.h"
#include "game/world/enemies/PlayerMoveIntervalSystem.h"
#include "game/world/enemies/SeekerAppearSystem.h"

namespace game::world {

void AddEnemySystems(ecs::SystemCatalog& systems) {
  systems.Add<AiInitializeSystem>("AiInitializeSystem");
  systems.Add<AiBTreeSystem>("AiBTreeSystem");
  systems.Add<AiUpdatePositionSystem>("AiUpdatePositionSystem");
  systems.Add<AiAttackingSystem>("AiAttackingSystem");

  systems.Add<AiBakeNavMeshSystem>("AiBakeNavMeshSystem");
  systems.Add<CalculateFurnitureContainerObstacleAreaSystem>("CalculateFurnitureContainerObstacleAreaSystem");

  systems.Add<SeekerAppearSystem>("SeekerAppearSystem");
  systems.Add<PlayerMoveIntervalSystem>("PlayerMoveIntervalSystem");
  systems.Add<NoiseDieDownSystem>("NoiseDieDownSystem");
  systems.Add<DestroyNoiseSystem>("DestroyNoiseSystem");
}

}  // namespace game::world
