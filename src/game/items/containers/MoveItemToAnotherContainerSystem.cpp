/*
 * Carries a stack over to another container by adding to the target first and requesting the
 * removal from the source afterwards. If the target refuses, CarryOut returns before the removal,
 * so the stack stays whole. Coins bound for the bag go to the purse instead and need no slot.
 */
#include "game/items/containers/MoveItemToAnotherContainerSystem.h"

#include <algorithm>

#include "ecs/model/GameContext.h"
#include "ecs/model/SignalContext.h"
#include "ecs/model/action/RemoveItemFromContainer.h"
#include "ecs/model/game/ObjectType.h"
#include "ecs/model/signal/SignalAddItemInContainer.h"
#include "game/items/containers/GiveCoins.h"
#include "game/items/containers/Stacks.h"

namespace game::items {

using ecs::ObjectType;

void MoveItemToAnotherContainerSystem::CarryOut(const Request& request) {
  const ecs::GameEntity* stack = _game.GetEntityWithUid(request.SourceUid);
  const int moved = stack ? CountFree(_action, *stack) : 0;
  // A missing stack also counts as 0 and ends here, so the code below may dereference it.
  if (moved == 0) return;

  const ObjectType type = stack->objectType().Value;
  // The multiplier applies to brought pieces alone. With 10 free pieces, 6 of them brought, and a
  // multiplier of 2, the target gets 10 + 6 = 16.
  const int multiplied = std::min(moved, CountBrought(*stack));
  const int count = moved + multiplied * (request.Multiplier - 1);
  if (type == ObjectType::Coin && IsInventory(_game, request.TargetContainerUid))
    GiveCoins(_game, _action, count, "MoveToInventory", request.Source);
  else if (Add(request, *stack, count))
    Succeed();
  else
    return;
  // Removes moved and not count, since the extra pieces were never in the source. Until it is
  // carried out, CountFree subtracts this removal, so a second move of the same stack finds
  // nothing left.
  _action.CreateEntity().AddRemoveItemFromContainer(request.SourceUid, moved, request.SourceContainerUid,
                                                    std::nullopt);
}

bool MoveItemToAnotherContainerSystem::Add(const Request& request, const ecs::GameEntity& stack, int count) {
  const ObjectType type = stack.objectType().Value;
  const int capacity = _objects.GetObject(type).MaxItemCountInSlot;
  const AddItemResponse added = _containerService.AddItem(type, count, capacity, request.TargetContainerUid);
  if (!added.Success) return false;
  // The target may be a stack that was there before, so the more worn of the two values wins.
  if (ecs::GameEntity* target = _game.GetEntityWithUid(added.CreateOrUpdateItemUid)) KeepWear(stack, *target);
  _signal.CreateEntity().AddSignalAddItemInContainer(
      signals::SignalAddItemInContainer{.ObjectType = type,
                                        .AddedCount = count,
                                        .Source = request.Source,
                                        .ContainerUid = request.TargetContainerUid,
                                        .IsInventory = IsInventory(_game, request.TargetContainerUid)});
  return true;
}

}  // namespace game::items
