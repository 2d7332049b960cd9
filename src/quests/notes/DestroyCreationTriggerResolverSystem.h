#pragma once

#include "ecs/model/ActionContext.h"
#include "ecs/model/GameContext.h"
#include "ecs/model/action/DestroyCreationTriggerResolver.h"
#include "ecs/runtime/RequestSystem.h"

namespace quests {

// The note of a mission lies somewhere, so no other place waits for it any longer.
class DestroyCreationTriggerResolverSystem
    : public ecs::RequestSystem<&ecs::ActionEntity::destroyCreationTriggerResolver> {
 public:
  DestroyCreationTriggerResolverSystem(ecs::ActionContext& action, ecs::GameContext& game);

 private:
  void CarryOut(const Request& request) override;
  ecs::EntitySet<ecs::GameEntity> _waiting;
};

}  // namespace quests
