/*
 * Carries a drag from request to result. While it lasts, the stack is marked and its position
 * signalled; its end is signalled once; a drop goes to the strategy that came with the request.
 * The drop finds its stack by the selected and temporary marks, so the drag must have been marked
 * first.
 */
#include "game/items/slots/DragSystems.h"

#include "ecs/model/common/Uid.h"
#include "ecs/model/game/Count.h"
#include "ecs/model/game/ObjectType.h"
#include "game/items/DragSignals.h"
#include "game/items/IDropSlotStrategy.h"
#include "game/items/MarkDragged.h"
#include "game/items/containers/GiveCoins.h"
#include "game/items/containers/Stacks.h"

namespace game::items {

void DragSlotSystem::CarryOut(const Request& request) {
  ecs::GameEntity* stack = _game.GetEntityWithUid(request.Uid);
  if (!stack) return;
  MarkDragged(_game, *stack);
  _signals.Fire(signals::SignalDragSlot{stack, request.Position});
}

void EndDragSlotSystem::React(engine::entities::EntitySpan<ecs::ActionEntity> entities) {
  // However many end requests come together, they give one signal.
  for (ecs::ActionEntity& entity : entities) entity.isDestroyed(true);
  _signals.Fire(signals::SignalEndDragSlot{});
}

DropSlotSystem::DropSlotSystem(ecs::ActionContext& action, ecs::GameContext& game)
    : RequestSystem(action, ecs::ActionMatcher::DropSlot()),
      _action(action),
      _game(game),
      _dragged(game.GetGroup(
          ecs::GameMatcher::AllOf(ecs::GameMatcher::SelectedItem(), ecs::GameMatcher::Temp()))) {}

void DropSlotSystem::CarryOut(const Request& request) {
  ecs::GameEntity* const dragged = _dragged.First();
  // Nothing is being dragged, or it was let go over itself.
  if (!dragged || dragged->uid().Value == request.ItemUid) return;
  const ecs::GameEntity* const container = _game.GetEntityWithUid(request.ContainerUid);
  if (!container || container->isDestroyed()) return;  // it has gone since the player let go
  // Coins never reach the slot's strategy: they are credited by count and the stack is emptied.
  if (IsStackOf(*dragged, ecs::ObjectType::Coin)) {
    GiveCoins(_game, _action, CountOf(*dragged), "DropSlot", std::nullopt);
    dragged->ReplaceCount(0);
    return;
  }
  // Takes the stack out of the dragged group before the strategy runs, even if that then refuses
  // the move.
  dragged->isTemp(false);
  request.DropSlotStrategy->MoveItemToSlot(*dragged, request.ContainerUid, request.ItemUid,
                                           request.SlotIndex);
}

}  // namespace game::items
