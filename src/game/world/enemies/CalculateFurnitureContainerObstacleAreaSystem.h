#pragma once

#include "ecs/model/GameEntity.h"
#include "engine/entities/ReactiveSystem.h"

namespace ecs {
class GameContext;
}

namespace game::world {

// Keeps enemies off all that the player has built, with 2 m to spare.
class CalculateFurnitureContainerObstacleAreaSystem
    : public engine::entities::ReactiveSystem<ecs::GameEntity> {
 public:
  explicit CalculateFurnitureContainerObstacleAreaSystem(ecs::GameContext& game);

 protected:
  bool Filter(ecs::GameEntity& furniture) override {
    return furniture.isFurniture() && furniture.hasPlace() && !furniture.isDestroyed();
  }
  void React(engine::entities::EntitySpan<ecs::GameEntity> furniture) override;

 private:
  ecs::GameContext& _game;
};

}  // namespace game::world
