#pragma once

#include "ecs/model/GameContext.h"
#include "game/world/IMapMoveHandler.h"

namespace game::world {

// Carries enemies along with the sand that they walk on, and the places that they walk to.
class NavMeshesMapMoveHandler : public IMapMoveHandler {
 public:
  explicit NavMeshesMapMoveHandler(ecs::GameContext& game);
  void Move(engine::Vector3 velocity) override;

 private:
  ecs::EntitySet<ecs::GameEntity> _moved;
};

}  // namespace game::world
