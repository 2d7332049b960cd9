#pragma once

#include "ecs/model/ActionContext.h"
#include "ecs/model/GameContext.h"
#include "ecs/model/action/DestroyCreationTriggerResolver.h"
#include "ecs/runtime/RequestSystem.h"

namespace quests {

// Stops all places that wait for the note of a mission that has its note.
class DestroyCreationTriggerResolverSystem
    : public ecs::RequestSystem<&ecs::ActionEntity::destroyCreationTriggerResolver> {
 public:
  DestroyCreationTriggerResolverSystem(ecs::ActionContext& action, ecs::GameContext& game);

 private:
  void CarryOut(const Request& request) override;
  ecs::EntitySet<ecs::GameEntity> _waiting;
};

}  // namespace quests
