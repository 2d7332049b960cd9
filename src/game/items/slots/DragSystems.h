#pragma once

#include "ecs/model/action/DragSlot.h"
#include "ecs/model/action/DropSlot.h"
#include "game/items/IDragSlotHandler.h"
#include "game/items/containers/RequestSystem.h"
#include "ui/framework/ICanvasHolder.h"

namespace ecs {
class GameContext;
}

// What the player drags hangs under his finger until he lets go.
namespace game::items {

class DragSlotSystem : public RequestSystem<&ecs::ActionEntity::dragSlot> {
 public:
  DragSlotSystem(ecs::ActionContext& action, ecs::GameContext& game, const ui::ICanvasHolder& canvas,
                 IDragSlotHandler& handler)
      : RequestSystem(action, ecs::ActionMatcher::DragSlot()),
        _game(game),
        _canvas(canvas),
        _handler(handler) {}

 private:
  void CarryOut(const Request& request, ecs::ActionEntity& entity) override;

  ecs::GameContext& _game;
  const ui::ICanvasHolder& _canvas;
  IDragSlotHandler& _handler;
};

class EndDragSlotSystem : public engine::entities::ReactiveSystem<ecs::ActionEntity> {
 public:
  EndDragSlotSystem(ecs::ActionContext& action, IDragSlotHandler& handler)
      : ReactiveSystem(action, {ecs::ActionMatcher::EndDragSlot().Added()}), _handler(handler) {}

 private:
  bool Filter(ecs::ActionEntity& entity) override { return entity.isEndDragSlot() && !entity.isDestroyed(); }
  void React(engine::entities::EntitySpan<ecs::ActionEntity> entities) override;

  IDragSlotHandler& _handler;
};

// Hands the dragged stack to the rules of the slot that it is dropped on.
class DropSlotSystem : public RequestSystem<&ecs::ActionEntity::dropSlot> {
 public:
  DropSlotSystem(ecs::ActionContext& action, ecs::GameContext& game);

 private:
  void CarryOut(const Request& request, ecs::ActionEntity& entity) override;

  ecs::ActionContext& _action;
  ecs::GameContext& _game;
  engine::entities::EntitySet<ecs::GameEntity> _dragged;
};

}  // namespace game::items
