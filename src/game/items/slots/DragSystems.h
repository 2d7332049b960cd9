#pragma once

#include "ecs/model/ActionContext.h"
#include "ecs/model/ActionMatcher.h"
#include "ecs/model/action/DragSlot.h"
#include "ecs/model/action/DropSlot.h"
#include "ecs/runtime/RequestSystem.h"
#include "engine/compose/SignalBus.h"
#include "engine/entities/EntitySet.h"
#include "engine/entities/ReactiveSystem.h"

namespace ecs {
class GameContext;
class GameEntity;
}  // namespace ecs

// Shows the dragged stack under the finger, and moves it when the player lets go.
namespace game::items {

class DragSlotSystem : public ecs::RequestSystem<&ecs::ActionEntity::dragSlot> {
 public:
  DragSlotSystem(ecs::ActionContext& action, ecs::GameContext& game, engine::compose::SignalBus& signals)
      : RequestSystem(action, ecs::ActionMatcher::DragSlot()), _game(game), _signals(signals) {}

 private:
  void CarryOut(const Request& request) override;

  ecs::GameContext& _game;
  engine::compose::SignalBus& _signals;
};

class EndDragSlotSystem : public engine::entities::ReactiveSystem<ecs::ActionEntity> {
 public:
  EndDragSlotSystem(ecs::ActionContext& action, engine::compose::SignalBus& signals)
      : ReactiveSystem(action, {ecs::ActionMatcher::EndDragSlot().Added()}), _signals(signals) {}

 private:
  bool Filter(ecs::ActionEntity& entity) override { return entity.isEndDragSlot() && !entity.isDestroyed(); }
  void React(engine::entities::EntitySpan<ecs::ActionEntity> entities) override;

  engine::compose::SignalBus& _signals;
};

// Hands the dragged stack to the rules of the slot that it is dropped on.
class DropSlotSystem : public ecs::RequestSystem<&ecs::ActionEntity::dropSlot> {
 public:
  DropSlotSystem(ecs::ActionContext& action, ecs::GameContext& game);

 private:
  void CarryOut(const Request& request) override;

  ecs::ActionContext& _action;
  ecs::GameContext& _game;
  engine::entities::EntitySet<ecs::GameEntity> _dragged;
};

}  // namespace game::items
