/*
 * Applies the rules for dropping a thing on a body slot. A thing of the wrong kind is refused; an
 * empty slot takes a single piece, split off if there are more; an occupied slot is swapped. Each
 * change ends with a signal that names the item type and the slot's kind.
 */
#include "game/items/slots/EquipmentDropStrategy.h"

#include "ecs/model/common/Uid.h"
#include "ecs/model/game/Count.h"
#include "ecs/model/game/Durability.h"
#include "ecs/model/game/Equippable.h"
#include "ecs/model/game/ObjectType.h"
#include "engine/base/Format.h"
#include "engine/base/Log.h"
#include "game/items/ActionExtensions.h"
#include "game/items/CraftSignals.h"
#include "game/items/containers/Stacks.h"

namespace game::items {
namespace {

// Things without durability give 0, so two of them compare as equally worn.
float GetWear(const ecs::GameEntity& item) {
  return item.hasDurability() ? item.durability().Value : 0;
}

}  // namespace

void EquipmentDropStrategy::MoveItemToSlot(ecs::GameEntity& selectedItem, ecs::Uid containerUid,
                                           ecs::Uid itemUid, int slotIndex) {
  if (!selectedItem.hasEquippable() || selectedItem.equippable().Value != _type) return;
  ecs::GameEntity* const target = FindTarget(containerUid, itemUid, slotIndex);
  if (!target) {
    // A uid that finds nothing means that the expected stack has gone, and the drop is ignored.
    if (itemUid == ecs::Uid::Empty) PutItemToEmptySlot(selectedItem, containerUid, slotIndex);
    return;
  }
  // A swap would change nothing: same type with 40 against 40 stops here, 40 against 25 is
  // swapped.
  if (IsStackOf(*target, selectedItem.objectType().Value) && GetWear(*target) == GetWear(selectedItem))
    return;
  SwapSlots(selectedItem, *target);
  TellOfEquipping(selectedItem);
}

void EquipmentDropStrategy::PutItemToEmptySlot(ecs::GameEntity& selectedItem, ecs::Uid containerUid,
                                               int slotIndex) {
  if (CountOf(selectedItem) > 1)
    PutOnOne(selectedItem, containerUid, slotIndex);
  else
    MoveItemToEmptySlot(selectedItem, containerUid, slotIndex);
  engine::LogInfo(
      engine::Format("[AContainerDropStrategy] -> PutItemToEmptySlot, replace slot index: {0}", slotIndex));
  // After a split this is still the heap, but only its type is read, and the piece has the same.
  TellOfEquipping(selectedItem);
}

// The piece that has been used, if any, is the one that is put on.
void EquipmentDropStrategy::PutOnOne(ecs::GameEntity& heap, ecs::Uid containerUid, int slotIndex) {
  ecs::GameEntity& piece = CreateStack(_factory, heap.objectType().Value, 1, 1, containerUid, slotIndex);
  // At least 1 remains, because the caller splits only heaps of 2 or more.
  heap.ReplaceCount(CountOf(heap) - 1);
  if (heap.hasDurability() && piece.hasDurability()) {
    // Kept aside for the exchange: if the heap stands at 30 and the new piece at 100, the piece
    // ends with 30 and the heap with 100.
    const float whole = piece.durability().Value;
    piece.ReplaceDurability(heap.durability().Value);
    heap.ReplaceDurability(whole);
  }
  // The selection goes to the new piece, not to the heap.
  CreateSelectSlot(Action, piece.uid().Value);
}

void EquipmentDropStrategy::TellOfEquipping(const ecs::GameEntity& item) {
  _signals.Fire(signals::SignalEquipItem{.ItemType = item.objectType().Value, .EquipmentType = _type});
}

}  // namespace game::items
