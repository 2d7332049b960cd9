#pragma once

#include "ecs/model/GameEntity.h"
#include "engine/entities/ReactiveSystem.h"

namespace ecs {
class GameContext;
}

namespace game::world {

// Parts to use go with the object that they belong to.
class DestroyUsableSystem : public engine::entities::ReactiveSystem<ecs::GameEntity> {
 public:
  explicit DestroyUsableSystem(ecs::GameContext& game);

 protected:
  bool Filter(ecs::GameEntity& entity) override { return entity.hasUsableOwner() && entity.isDestroyed(); }
  void React(engine::entities::EntitySpan<ecs::GameEntity> owners) override;

 private:
  ecs::GameContext& _game;
};

}  // namespace game::world
