/*
 * Carries out the moves that the slot strategies share: to an empty slot, onto a stack of the same
 * type, or in exchange for another stack. Whole stacks change place through Put, which adjusts
 * capacity and marks before it writes the new position. Each move ends with a request to select
 * the stack in the target slot.
 */
#include "game/items/slots/AContainerDropStrategy.h"

#include <algorithm>

#include "ecs/model/common/Index.h"
#include "ecs/model/common/Uid.h"
#include "ecs/model/game/Brought.h"
#include "ecs/model/game/Capacity.h"
#include "ecs/model/game/Count.h"
#include "ecs/model/game/InContainer.h"
#include "ecs/model/game/ObjectType.h"
#include "engine/base/Format.h"
#include "engine/base/Log.h"
#include "game/items/ActionExtensions.h"
#include "game/items/containers/Stacks.h"

namespace game::items {

void AContainerDropStrategy::MoveItemToEmptySlot(ecs::GameEntity& selectedItem, ecs::Uid containerUid,
                                                 int slotIndex) {
  Put(selectedItem, containerUid, slotIndex);
  selectedItem.isSelectedItem(false);
  engine::LogInfo(
      engine::Format("[AContainerDropStrategy] -> MoveItemToEmptySlot, replace slot index: {0}", slotIndex));
  CreateSelectSlot(Action, selectedItem.uid().Value);
}

int AContainerDropStrategy::AddItemsInSlot(ecs::GameEntity& sourceSlot, ecs::GameEntity& destinationSlot) {
  // With 7 in the source and room for 4, 4 move and 3 stay. A source that fits whole is left with
  // count 0 and is not removed here.
  const int moved = static_cast<int>(std::min<long long>(CountOf(sourceSlot), RoomIn(destinationSlot)));
  // A full target keeps its wear, as nothing joins it.
  if (moved > 0) KeepWear(sourceSlot, destinationSlot);
  destinationSlot.ReplaceCount(CountOf(destinationSlot) + moved);
  sourceSlot.ReplaceCount(CountOf(sourceSlot) - moved);
  CreateSelectSlot(Action, destinationSlot.uid().Value);
  return moved;
}

void AContainerDropStrategy::SwapSlots(ecs::GameEntity& sourceSlot, ecs::GameEntity& destinationSlot) {
  // Read before the first Put, which overwrites the source's container and index. Between the two
  // calls both stacks claim the target slot.
  const ecs::Uid from = sourceSlot.inContainer().Uid;
  const int fromIndex = sourceSlot.index().Value;
  const int toIndex = destinationSlot.index().Value;
  Put(sourceSlot, destinationSlot.inContainer().Uid, toIndex);
  Put(destinationSlot, from, fromIndex);
  engine::LogInfo(
      engine::Format("[AContainerDropStrategy] -> SwapSlots, source slot index: {0}, destination index: {1}",
                     fromIndex, toIndex));
  CreateSelectSlot(Action, sourceSlot.uid().Value);
}

ecs::GameEntity* AContainerDropStrategy::FindTarget(ecs::Uid containerUid, ecs::Uid itemUid,
                                                    int slotIndex) const {
  // Given a uid, the slot index is not looked at, and null means that the stack has gone. Without
  // one, null means that the slot is free. Callers must tell the two apart.
  if (itemUid != ecs::Uid::Empty) return Game.GetEntityWithUid(itemUid);
  for (ecs::GameEntity& stack : Game.GetEntitiesWithInContainer(containerUid))
    if (stack.index().Value == slotIndex && CountOf(stack) > 0) return &stack;
  return nullptr;
}

// A stack that leaves a crate gets the usual size: crates heap up any number of pieces in a slot.
void AContainerDropStrategy::Put(ecs::GameEntity& stack, ecs::Uid containerUid, int slotIndex) {
  // The old container must be looked up before the last line replaces it.
  const ecs::GameEntity* from = Game.GetEntityWithUid(stack.inContainer().Uid);
  if (from && from->isDropContainer())
    stack.ReplaceCapacity(_objects.GetObject(stack.objectType().Value).MaxItemCountInSlot);
  // The mark survives a move inside one container and is lost on a change of container.
  if (stack.hasBrought() && stack.inContainer().Uid != containerUid) stack.RemoveBrought();
  stack.ReplaceIndex(slotIndex);
  stack.ReplaceInContainer(containerUid);
}

}  // namespace game::items
