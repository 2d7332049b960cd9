#pragma once

#include "ecs/model/GameEntity.h"
#include "engine/entities/ReactiveSystem.h"

namespace ecs {
class GameContext;
}

namespace game::world {

// Hangs the object of each entity under that of its parent, as soon as both are in the scene.
class ParentSystem : public engine::entities::ReactiveSystem<ecs::GameEntity> {
 public:
  explicit ParentSystem(ecs::GameContext& game);

 protected:
  bool Filter(ecs::GameEntity& entity) override { return entity.hasParent() && !entity.isDestroyed(); }
  void React(engine::entities::EntitySpan<ecs::GameEntity> children) override;

 private:
  ecs::GameContext& _game;
};

}  // namespace game::world
