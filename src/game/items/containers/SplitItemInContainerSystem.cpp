/*
 * Splits a stack by lowering its count and creating a second stack in a free slot of the container
 * given in the request. The slot is looked up before anything changes, so a full container leads
 * to an alert and leaves the stack as it was.
 */
#include "game/items/containers/SplitItemInContainerSystem.h"

#include "core/signals/ShowAlert.h"
#include "ecs/model/GameContext.h"
#include "ecs/model/SignalContext.h"
#include "ecs/model/game/Capacity.h"
#include "ecs/model/game/Count.h"
#include "ecs/model/game/ObjectType.h"
#include "ecs/model/signal/SignalSplitItemInContainer.h"
#include "engine/base/Format.h"
#include "engine/base/Log.h"
#include "game/items/containers/Stacks.h"

namespace game::items {

void SplitItemInContainerSystem::CarryOut(const Request& request) {
  ecs::GameEntity* stack = _game.GetEntityWithUid(request.ItemUid);
  if (!stack) return;
  const int slot = _containerService.GetFreeSlotIndex(request.ContainerUid);
  if (slot == -1) {
    core::ShowAlert(_signals, "No free space");
    return;
  }
  const ecs::ObjectType type = stack->objectType().Value;
  // Pieces promised to other requests stay with the old stack. With 9 pieces, 2 of them promised,
  // 7 are free: the new stack gets 3 and the old one keeps 6.
  const int half = CountFree(_action, *stack) / 2;
  stack->ReplaceCount(CountOf(*stack) - half);
  CreateStack(_objects, type, half, stack->capacity().Value, request.ContainerUid, slot);
  engine::LogInfo(
      engine::Format("[SplitItemInContainerSystem] replace index to {0} for item {1}", slot, type));
  _signal.CreateEntity().AddSignalSplitItemInContainer(signals::SignalSplitItemInContainer{
      .ItemUid = request.ItemUid, .ContainerUid = request.ContainerUid, .Success = true});
}

}  // namespace game::items
