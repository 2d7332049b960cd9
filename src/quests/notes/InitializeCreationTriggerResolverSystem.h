#pragma once

#include "ecs/model/GameContext.h"
#include "engine/entities/ReactiveSystem.h"

namespace ecs {
class ActionContext;
}

namespace quests {

// Starts the triggers of a place. It requests its note when all of them are satisfied.
class InitializeCreationTriggerResolverSystem : public engine::entities::ReactiveSystem<ecs::GameEntity> {
 public:
  InitializeCreationTriggerResolverSystem(ecs::GameContext& game, ecs::ActionContext& action);

 protected:
  bool Filter(ecs::GameEntity& waiting) override {
    return waiting.hasCreationTriggerResolver() && !waiting.isDestroyed();
  }
  void React(engine::entities::EntitySpan<ecs::GameEntity> waiting) override;

 private:
  ecs::ActionContext& _action;
};

}  // namespace quests
