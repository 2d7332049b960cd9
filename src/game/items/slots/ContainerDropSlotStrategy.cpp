#include "game/items/slots/ContainerDropSlotStrategy.h"

#include "ecs/model/game/Equippable.h"
#include "ecs/model/game/InContainer.h"
#include "ecs/model/game/ObjectType.h"
#include "ecs/model/signal/SignalAddItemInContainer.h"
#include "game/items/containers/Stacks.h"

namespace game::items {
namespace {

bool AreWornAlike(const ecs::GameEntity& one, const ecs::GameEntity& other) {
  return one.hasEquippable() && other.hasEquippable() && one.equippable().Value == other.equippable().Value;
}

}  // namespace

void ContainerDropSlotStrategy::MoveItemToSlot(ecs::GameEntity& selectedItem, ecs::Uid containerUid,
                                               ecs::Uid itemUid, int slotIndex) {
  ecs::GameEntity* const target = FindTarget(containerUid, itemUid, slotIndex);
  if (target == &selectedItem) return;
  if (!target) {
    if (itemUid != ecs::Uid::Empty) return;  // the stack has gone since the player let go
    TellOfMove(selectedItem, containerUid);
    MoveItemToEmptySlot(selectedItem, containerUid, slotIndex);
    return;
  }
  // A worn thing can only be exchanged for one of the same kind.
  if (selectedItem.isEquipped() && !AreWornAlike(selectedItem, *target)) return;
  if (IsStackOf(*target, selectedItem.objectType().Value))
    AddItemsInSlot(selectedItem, *target);
  else
    SwapSlots(selectedItem, *target);
}

void ContainerDropSlotStrategy::TellOfMove(const ecs::GameEntity& stack, ecs::Uid containerUid) {
  const ecs::GameEntity* from = Game.GetEntityWithUid(stack.inContainer().Uid);
  _signal.CreateEntity().AddSignalAddItemInContainer(signals::SignalAddItemInContainer{
      .ObjectType = stack.objectType().Value,
      .AddedCount = CountOf(stack),
      .Source = from && from->isDropContainer() ? ecs::ItemToContainerSource::DropContainer
                                                : ecs::ItemToContainerSource::OtherContainer,
      .ContainerUid = containerUid,
      .IsInventory = IsInventory(Game, containerUid)});
}

}  // namespace game::items
