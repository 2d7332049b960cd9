/*
 * Decides what a drop on a container slot does: fill an empty slot, add to a stack of the same
 * type, or swap. Every move into another container is then reported as a signal with the item
 * type, the count and the kind of source. Containers are noted before a move, since the move
 * overwrites them.
 */
#include "game/items/slots/ContainerDropSlotStrategy.h"

#include "ecs/model/game/Equippable.h"
#include "ecs/model/game/InContainer.h"
#include "ecs/model/game/ObjectType.h"
#include "ecs/model/signal/SignalAddItemInContainer.h"
#include "game/items/containers/Stacks.h"

namespace game::items {
namespace {

// Two things that cannot be worn at all are not alike.
bool AreWornAlike(const ecs::GameEntity& one, const ecs::GameEntity& other) {
  return one.hasEquippable() && other.hasEquippable() && one.equippable().Value == other.equippable().Value;
}

}  // namespace

void ContainerDropSlotStrategy::MoveItemToSlot(ecs::GameEntity& selectedItem, ecs::Uid containerUid,
                                               ecs::Uid itemUid, int slotIndex) {
  ecs::GameEntity* const target = FindTarget(containerUid, itemUid, slotIndex);
  // Dropped on its own slot, so nothing changes.
  if (target == &selectedItem) return;
  const ecs::Uid from = selectedItem.inContainer().Uid;
  if (!target) {
    if (itemUid != ecs::Uid::Empty) return;  // the stack has gone since the player let go
    MoveItemToEmptySlot(selectedItem, containerUid, slotIndex);
    TellOfMove(selectedItem, CountOf(selectedItem), from, containerUid);
    return;
  }
  // A worn thing can only be exchanged for one of the same kind. A tool in the hands lies in the bag.
  const bool isWorn = selectedItem.isEquipped() && selectedItem.hasEquippable();
  if (isWorn && !AreWornAlike(selectedItem, *target)) return;
  const ecs::Uid to = target->inContainer().Uid;
  // Take a worn tool dropped on a full stack of its type: adding would move 0 pieces, so the two
  // are swapped. If the target has room, the worn one is added to it as usual.
  const bool isExchange = isWorn && RoomIn(*target) == 0;  // also for a fresh one of its type
  if (IsStackOf(*target, selectedItem.objectType().Value) && !isExchange) {
    // The number that moved is reported, not the count left in the source, which may be 0 by now.
    TellOfMove(selectedItem, AddItemsInSlot(selectedItem, *target), from, to);
  } else {
    SwapSlots(selectedItem, *target);
    // A swap between containers is two moves, one each way, each with its full count.
    TellOfMove(selectedItem, CountOf(selectedItem), from, to);
    TellOfMove(*target, CountOf(*target), to, from);
  }
}

void ContainerDropSlotStrategy::TellOfMove(const ecs::GameEntity& stack, int count, ecs::Uid from,
                                           ecs::Uid to) {
  // A count of 0 comes from adding to a full stack.
  if (from == to || count == 0) return;
  const ecs::GameEntity* source = Game.GetEntityWithUid(from);
  _signal.CreateEntity().AddSignalAddItemInContainer(signals::SignalAddItemInContainer{
      .ObjectType = stack.objectType().Value,
      .AddedCount = count,
      .Source = source && source->isDropContainer() ? ecs::ItemToContainerSource::DropContainer
                                                    : ecs::ItemToContainerSource::OtherContainer,
      .ContainerUid = to,
      .IsInventory = IsInventory(Game, to)});
}

}  // namespace game::items
