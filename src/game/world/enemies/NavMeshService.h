/*
 * Keeps a running count of the navigation areas given to bakers. Single areas are not given back;
 * only Reset makes them available again, all at once.
 */
#pragma once

#include "ecs/runtime/IBootstrap.h"
#include "engine/navigation/Navigation.h"
#include "game/world/enemies/INavMeshService.h"

namespace ecs {
class GameContext;
class UidGenerator;
}  // namespace ecs

namespace game::world {

class NavMeshService : public INavMeshService, public ecs::IResetable {
 public:
  static constexpr int MAX_NAVIGATION_ZONES = 25;
  static constexpr char NAVIGATION_ZONE_NAME[] = "Zone";

  NavMeshService(ecs::GameContext& game, ecs::UidGenerator& uids,
                 const engine::navigation::Navigation& navigation)
      : _game(game), _uids(uids), _navigation(navigation) {}

  ecs::GameEntity* CreateNavMeshBaker() override;
  void Reset() override { _count = 0; }  // a new game has none

 private:
  ecs::GameContext& _game;
  ecs::UidGenerator& _uids;
  const engine::navigation::Navigation& _navigation;
  // Bakers made since the last reset, which is also the number of the area given out last.
  int _count = 0;
};

}  // namespace game::world
