#pragma once

namespace ecs {
class GameEntity;
}

namespace game::world {

class INavMeshService {
 public:
  virtual ~INavMeshService() = default;
  // Each one has its own navigation area. Null when the limit is reached.
  virtual ecs::GameEntity* CreateNavMeshBaker() = 0;
};

}  // namespace game::world
