#pragma once

#include "ecs/model/ActionContext.h"
#include "ecs/model/GameContext.h"
#include "engine/entities/ReactiveSystem.h"

namespace game::items {

// A tree that has been cut to the last piece is gone.
class DestroyResourceSystem : public engine::entities::ReactiveSystem<ecs::GameEntity> {
 public:
  DestroyResourceSystem(ecs::GameContext& game, ecs::ActionContext& action);

 protected:
  bool Filter(ecs::GameEntity& entity) override;
  void React(engine::entities::EntitySpan<ecs::GameEntity> resources) override;

 private:
  ecs::ActionContext& _action;
};

}  // namespace game::items
