#pragma once

#include "ecs/model/GameContext.h"
#include "engine/entities/ReactiveSystem.h"

namespace ecs {
class ActionContext;
}

namespace quests {

// From now on the place asks for its note as soon as the player has come far enough.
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
