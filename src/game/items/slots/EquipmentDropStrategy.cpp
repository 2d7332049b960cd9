#include "game/items/slots/EquipmentDropStrategy.h"

#include "ecs/model/common/Index.h"
#include "ecs/model/game/Capacity.h"
#include "ecs/model/game/Count.h"
#include "ecs/model/game/Equippable.h"
#include "ecs/model/game/InContainer.h"
#include "ecs/model/game/ObjectType.h"
#include "engine/base/Format.h"
#include "engine/base/Log.h"
#include "game/items/ActionExtensions.h"
#include "game/items/CraftSignals.h"
#include "game/items/containers/Stacks.h"

namespace game::items {

void EquipmentDropStrategy::MoveItemToSlot(ecs::GameEntity& selectedItem, ecs::Uid containerUid,
                                           ecs::Uid itemUid, int slotIndex) {
  if (!selectedItem.hasEquippable() || selectedItem.equippable().Value != _type) return;
  ecs::GameEntity* const target = FindTarget(containerUid, itemUid, slotIndex);
  if (!target) {
    if (itemUid == ecs::Uid::Empty) PutItemToEmptySlot(selectedItem, containerUid, slotIndex);
    return;
  }
  if (IsStackOf(*target, selectedItem.objectType().Value)) return;
  SwapSlots(selectedItem, *target);
  TellOfEquipping(selectedItem);
}

void EquipmentDropStrategy::PutItemToEmptySlot(ecs::GameEntity& selectedItem, ecs::Uid containerUid,
                                               int slotIndex) {
  const int others = CountOf(selectedItem) - 1;
  const ecs::Uid from = selectedItem.inContainer().Uid;
  const int fromIndex = selectedItem.index().Value;
  const int capacity = selectedItem.capacity().Value;
  selectedItem.ReplaceCount(1);
  MoveItemToEmptySlot(selectedItem, containerUid, slotIndex);
  if (others > 0)
    CreateAddItemInContainer(Action, {.ObjectType = selectedItem.objectType().Value,
                                      .Count = others,
                                      .ContainerUid = from,
                                      .Source = ecs::ItemToContainerSource::OtherContainer,
                                      .MaxItemCountInSlot = capacity,
                                      .SlotIndex = fromIndex});
  engine::LogInfo(
      engine::Format("[AContainerDropStrategy] -> PutItemToEmptySlot, replace slot index: {0}", slotIndex));
  TellOfEquipping(selectedItem);
}

void EquipmentDropStrategy::TellOfEquipping(const ecs::GameEntity& item) {
  _signals.Fire(signals::SignalEquipItem{.ItemType = item.objectType().Value, .EquipmentType = _type});
}

}  // namespace game::items
