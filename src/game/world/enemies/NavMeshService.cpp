#include "game/world/enemies/NavMeshService.h"

#include "ecs/model/GameExtensions.h"

namespace game::world {

ecs::GameEntity* NavMeshService::CreateNavMeshBaker() {
  if (_count == MAX_NAVIGATION_ZONES) return nullptr;
  ++_count;
  return &ecs::CreateNavMeshBaker(_game, _uids,
                                  _navigation.Areas().Find(NAVIGATION_ZONE_NAME + std::to_string(_count)));
}

}  // namespace game::world
