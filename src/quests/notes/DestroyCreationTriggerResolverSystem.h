#pragma once

#include "ecs/model/ActionContext.h"
#include "ecs/model/GameContext.h"
#include "engine/entities/ReactiveSystem.h"

namespace quests {

// The note of a mission lies somewhere, so no other place waits for it any longer.
class DestroyCreationTriggerResolverSystem : public engine::entities::ReactiveSystem<ecs::ActionEntity> {
 public:
  DestroyCreationTriggerResolverSystem(ecs::ActionContext& action, ecs::GameContext& game);

 protected:
  bool Filter(ecs::ActionEntity& request) override {
    return request.hasDestroyCreationTriggerResolver() && !request.isDestroyed();
  }
  void React(engine::entities::EntitySpan<ecs::ActionEntity> requests) override;

 private:
  ecs::EntitySet<ecs::GameEntity> _waiting;
};

}  // namespace quests
