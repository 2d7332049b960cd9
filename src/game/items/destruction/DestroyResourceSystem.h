#pragma once

#include "ecs/model/ActionContext.h"
#include "ecs/model/GameContext.h"
#include "engine/entities/ReactiveSystem.h"

namespace game::items {

// Destroys trees, boulders and other resources that have been harvested completely.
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
