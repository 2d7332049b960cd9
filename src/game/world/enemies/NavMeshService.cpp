/*
 * Gives out navigation areas by number, a new one for each baker, until the limit is reached.
 */
#include "game/world/enemies/NavMeshService.h"

#include "game/GameExtensions.h"

namespace game::world {

ecs::GameEntity* NavMeshService::CreateNavMeshBaker() {
  if (_count == MAX_NAVIGATION_ZONES) return nullptr;
  // Raised before the name is built, so the names run from Zone1 to Zone25.
  ++_count;
  return &game::CreateNavMeshBaker(_game, _uids,
                                   _navigation.Areas().Find(NAVIGATION_ZONE_NAME + std::to_string(_count)));
}

}  // namespace game::world
