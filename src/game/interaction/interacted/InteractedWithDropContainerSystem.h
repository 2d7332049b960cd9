#pragma once

#include "ecs/model/ActionEntity.h"
#include "engine/entities/ReactiveSystem.h"
#include "game/items/IExecuteActionService.h"

namespace ecs {
class ActionContext;
class GameContext;
class GameEntity;
}  // namespace ecs

namespace game::interaction {

// A locked crate has to be paid for before it opens.
class InteractedWithDropContainerSystem : public engine::entities::ReactiveSystem<ecs::ActionEntity> {
 public:
  InteractedWithDropContainerSystem(ecs::ActionContext& action, ecs::GameContext& game,
                                    items::IExecuteActionService& executeActionService);

 protected:
  bool Filter(ecs::ActionEntity& request) override;
  void React(engine::entities::EntitySpan<ecs::ActionEntity> requests) override;

 private:
  void OfferToUnlock(const ecs::GameEntity& container);

  ecs::ActionContext& _action;
  ecs::GameContext& _game;
  items::IExecuteActionService& _executeActionService;
};

}  // namespace game::interaction
