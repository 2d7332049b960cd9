/*
 * Enters the enemy systems into the catalog by type. A new enemy first gets its tree and settings,
 * then its tree is ticked, its entity follows its body in the scene, and attack flags become
 * damage.
 */
#include "game/AddSystems.h"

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
  systems.Add<AiInitializeSystem>();
  systems.Add<AiBTreeSystem>();
  systems.Add<AiUpdatePositionSystem>();
  systems.Add<AiAttackingSystem>();

  // These two deal with walkable ground: one bakes it around groups of enemies, the other widens
  // the deck's bounds.
  systems.Add<AiBakeNavMeshSystem>();
  systems.Add<CalculateFurnitureContainerObstacleAreaSystem>();

  systems.Add<SeekerAppearSystem>();
  systems.Add<PlayerMoveIntervalSystem>();
  systems.Add<NoiseDieDownSystem>();
  // Acts only once a Noise component has been removed; it doesn't remove any itself.
  systems.Add<DestroyNoiseSystem>();
}

}  // namespace game::world
