#pragma once

#include <vector>

#include "ecs/model/GameContext.h"
#include "game/world/IMapMoveHandler.h"

namespace game::world {

// Moves everything that lies on the sand or floats above it. Hundreds of things move in each frame of a
// flight, so their entities' positions change without events.
class TransformsMapMoveHandler : public IMapMoveHandler {
 public:
  explicit TransformsMapMoveHandler(ecs::GameContext& game);
  void Move(engine::Vector3 velocity) override;

 private:
  ecs::EntitySet<ecs::GameEntity> _moved;
  std::vector<std::vector<ecs::GameEntity*>> _byDepth;  // in the tree of the scene
};

}  // namespace game::world
