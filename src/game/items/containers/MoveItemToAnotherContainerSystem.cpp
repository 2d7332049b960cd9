#include "game/items/containers/MoveItemToAnotherContainerSystem.h"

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
  if (!stack) return;
  const int moved = CountOf(*stack) - CountPromised(request.SourceUid);
  if (moved <= 0) return;

  const ObjectType type = stack->objectType().Value;
  const int count = type == ObjectType::Note ? moved : moved * request.Multiplier;
  if (type == ObjectType::Coin && IsInventory(_game, request.TargetContainerUid))
    GiveCoins(_game, _action, count, "MoveToInventory", request.Source);
  else if (Add(request, type, count))
    Succeed();
  else
    return;
  _action.CreateEntity().AddRemoveItemFromContainer(request.SourceUid, moved, request.SourceContainerUid,
                                                    std::nullopt);
}

bool MoveItemToAnotherContainerSystem::Add(const Request& request, ObjectType type, int count) {
  const int capacity = _objects.GetObject(type).MaxItemCountInSlot;
  if (!_containerService.AddItem(type, count, capacity, request.TargetContainerUid).Success) return false;
  _signal.CreateEntity().AddSignalAddItemInContainer(
      signals::SignalAddItemInContainer{.ObjectType = type,
                                        .AddedCount = count,
                                        .Source = request.Source,
                                        .ContainerUid = request.TargetContainerUid,
                                        .IsInventory = IsInventory(_game, request.TargetContainerUid)});
  return true;
}

// What is removed a little later in this frame. Who presses "take all" twice at once gets it once.
int MoveItemToAnotherContainerSystem::CountPromised(ecs::Uid stack) {
  int count = 0;
  for (const ecs::ActionEntity& removal : _action.GetGroup(ecs::ActionMatcher::RemoveItemFromContainer()))
    if (!removal.isDestroyed() && removal.removeItemFromContainer().ItemUid == stack)
      count += removal.removeItemFromContainer().RemovedCount;
  return count;
}

}  // namespace game::items
