/*
 * Declares the system that finishes a use after its mark has gone.
 */
#pragma once

#include "ecs/model/GameEntity.h"
#include "engine/entities/ReactiveSystem.h"

namespace ecs {
class GameContext;
}

namespace game::world {

class CompleteUseSystem : public engine::entities::ReactiveSystem<ecs::GameEntity> {
 public:
  explicit CompleteUseSystem(ecs::GameContext& game);

 protected:
  // Tests the mark again, because an entity may have been put back to use since the removal was
  // noted. Entities without a use handler have nothing to complete.
  bool Filter(ecs::GameEntity& entity) override { return entity.hasUseHandle() && !entity.isUsed(); }
  void React(engine::entities::EntitySpan<ecs::GameEntity> usables) override;

 private:
  ecs::GameContext& _game;
};

}  // namespace game::world
