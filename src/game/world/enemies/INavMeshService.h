#pragma once

namespace ecs {
class GameEntity;
}

namespace game::world {

class INavMeshService {
 public:
  virtual ~INavMeshService() = default;
  // Each has an area of its own. Null when there are as many as there can be.
  virtual ecs::GameEntity* CreateNavMeshBaker() = 0;
};

}  // namespace game::world
