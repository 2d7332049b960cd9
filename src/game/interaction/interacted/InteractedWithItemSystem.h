#pragma once

#include "core/services/LayerMasks.h"
#include "ecs/model/ActionEntity.h"
#include "ecs/model/GameEntity.h"
#include "engine/entities/ReactiveSystem.h"
#include "engine/scene/World.h"
#include "game/world/IRayCastProvider.h"

namespace ecs {
class ActionContext;
class GameContext;
}  // namespace ecs

namespace game::interaction {

// Marks the thing that the player aims at as Interacted when he presses the button or his tool strikes, with
// the point that was hit.
class InteractedWithItemSystem : public engine::entities::ReactiveSystem<ecs::ActionEntity> {
 public:
  InteractedWithItemSystem(ecs::ActionContext& action, ecs::GameContext& game,
                           world::IRayCastProvider& rayCastProvider, const engine::scene::World& world);

 protected:
  bool Filter(ecs::ActionEntity& request) override {
    return request.isInteractedWithItem() && !request.isDestroyed();
  }
  void React(engine::entities::EntitySpan<ecs::ActionEntity> requests) override;

 private:
  world::IRayCastProvider& _rayCastProvider;
  const core::LayerMasks::Mask _interactable;
  engine::entities::EntitySet<ecs::GameEntity> _interacting;
};

}  // namespace game::interaction
