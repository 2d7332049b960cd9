#include "game/items/crafting/CraftService.h"

#include <algorithm>

#include "ecs/model/ActionContext.h"
#include "ecs/model/GameContext.h"
#include "ecs/model/action/AddItemToContainer.h"
#include "ecs/model/action/CraftItemOver.h"
#include "ecs/model/action/SelectItemInContainer.h"
#include "ecs/model/common/Index.h"
#include "ecs/model/common/Uid.h"
#include "ecs/model/game/Coins.h"
#include "ecs/model/game/Count.h"
#include "ecs/model/game/InContainer.h"
#include "ecs/model/game/ObjectType.h"
#include "ecs/model/game/Station.h"
#include "ecs/model/game/UtcEndDateTime.h"
#include "engine/base/Errors.h"
#include "game/items/EcsEquipmentUtils.h"
#include "game/items/containers/Stacks.h"

namespace game::items {

using ecs::CompleteActionSourceType;
using ecs::EEquipmentType;
using ecs::GameEntity;
using ecs::ObjectType;
using ecs::Uid;

GameEntity& CraftService::Entity(Uid uid) const {
  GameEntity* const entity = _game.GetEntityWithUid(uid);
  if (!entity) throw engine::Error("[CraftService] Nothing has " + uid.ToString());
  return *entity;
}

ecs::StationType CraftService::TypeOf(Uid stationUid) const {
  return Entity(stationUid).station().Type;
}

Uid CraftService::GetFreeCraftingSlot(Uid stationUid) {
  for (const GameEntity& slot : _game.GetEntitiesWithInContainer(stationUid))
    if (slot.isAvailable() && !slot.hasObjectType()) return slot.uid().Value;
  return Uid::Empty;
}

bool CraftService::HasFreeCraftingSlot(Uid stationUid) {
  return GetFreeCraftingSlot(stationUid) != Uid::Empty;
}

std::optional<Uid> CraftService::GetLockedCraftingSlot(Uid stationUid) {
  for (const GameEntity& slot : _game.GetEntitiesWithInContainer(stationUid))
    if (!slot.isAvailable()) return slot.uid().Value;
  return {};
}

CraftResponse CraftService::Craft(Uid stationUid, ObjectType craftedItemType) {
  const Uid slot = GetFreeCraftingSlot(stationUid);
  if (slot == Uid::Empty) return CraftResponse::Fail;
  const ecs::StationType station = TypeOf(stationUid);
  const Uid inventory = _game.inventoryEntity()->uid().Value;
  const std::vector<ecs::ItemVo>& ingredients = _receiptService.GetIncomeObjects(station, craftedItemType);
  const bool hasAll = std::ranges::all_of(ingredients, [&](const ecs::ItemVo& needed) {
    return _containerService.GetCurrentItemCountInContainerByType(needed.Type, inventory) >= needed.Count;
  });
  if (!hasAll) return CraftResponse::Fail;

  // An impossible recipe throws here, while the ingredients are still in the bag.
  const CraftResponse response = InternalCraft(station, slot, craftedItemType, 0);
  for (const ecs::ItemVo& needed : ingredients)
    _containerService.RemoveItem(needed.Type, needed.Count, inventory, ecs::ItemFromContainerSource::Craft);
  return response;
}

CraftResponse CraftService::InstantCraft(Uid stationUid, ObjectType craftedItemType,
                                         CompleteActionSourceType sourceType, int price) {
  const Uid slot = GetFreeCraftingSlot(stationUid);
  if (slot == Uid::Empty) return CraftResponse::Fail;
  CraftResponse response = InternalCraft(TypeOf(stationUid), slot, craftedItemType, price);
  response.CompleteActionSourceType = sourceType;
  return response;
}

CraftResponse CraftService::InternalCraft(ecs::StationType stationType, Uid freeSlotUid,
                                          ObjectType craftedItemType, int price) {
  const int seconds = _receiptService.GetProcessTimeS(craftedItemType, stationType);
  if (seconds < 0)
    throw engine::ArgumentError("craftingTimeS should be greater then zero, craftedItemType: " +
                                std::string(engine::NameOf(craftedItemType)));
  const int count = _receiptService.GetCount(craftedItemType, stationType);

  GameEntity& slot = Entity(freeSlotUid);
  slot.AddObjectType(craftedItemType);
  if (seconds < 1)
    slot.isCompleted(true);
  else
    slot.ReplaceUtcEndDateTime(_dateTimeService.UtcNow() + engine::TimeSpan::FromSeconds(seconds));
  slot.ReplaceCount(count);
  slot.ReplaceCoins(_receiptService.GetPrice(stationType, craftedItemType));
  return {.SlotIndex = slot.index().Value,
          .SlotUid = freeSlotUid,
          .StationType = stationType,
          .ItemType = craftedItemType,
          .ItemCount = count,
          .CoinsPrice = price,
          .Success = true};
}

signals::SpeedUpCraftingItemResponse CraftService::SpeedUpItem(
    Uid craftingSlotUid, CompleteActionSourceType completeActionSourceType) {
  GameEntity& slot = Entity(craftingSlotUid);
  if (slot.hasCountdown()) slot.RemoveCountdown();  // its end completes the craft
  const bool isPaidWithCoins = completeActionSourceType == CompleteActionSourceType::Coins;
  return {.CraftSlotIndex = slot.index().Value,
          .StationType = TypeOf(slot.inContainer().Uid),
          .ItemType = slot.objectType().Value,
          .ItemCount = slot.count().Value,
          .CoinPrice = isPaidWithCoins ? slot.coins().Value : 0,
          .CompleteActionSourceType = completeActionSourceType};
}

void CraftService::TakeItem(Uid craftingSlotUid) {
  const GameEntity& slot = Entity(craftingSlotUid);
  if (!slot.hasObjectType() || CountFree(_action, slot) == 0) return;
  const ObjectType product = slot.objectType().Value;
  const EEquipmentType kind = _objects.GetObject(product).EquipmentType;
  int count = slot.count().Value;
  if (CanPutOn(product, kind, count)) {
    ecs::ActionEntity& putOn = _action.CreateEntity();
    putOn.AddAddItemToContainer(
        ecs::AddItemToContainerData{.ObjectType = product,
                                    .Count = 1,
                                    .ContainerUid = _game.equipmentEntity()->uid().Value,
                                    .Source = ecs::ItemToContainerSource::Craft,
                                    .MaxItemCountInSlot = 1,
                                    .SlotIndex = _equipmentSlots.GetIndex(kind)});
    if (--count == 0) {
      putOn.AddCraftItemOver(craftingSlotUid);
      return;
    }
  }
  const Uid inventory = _game.inventoryEntity()->uid().Value;
  ecs::ActionEntity& pocket = _action.CreateEntity();
  pocket.AddAddItemToContainer(ecs::AddItemToContainerData{.ObjectType = product,
                                                           .Count = count,
                                                           .ContainerUid = inventory,
                                                           .Source = ecs::ItemToContainerSource::Craft});
  pocket.AddCraftItemOver(craftingSlotUid);
  _action.CreateEntity().AddSelectItemInContainer(product, inventory);
}

// One piece of several is put on only when the others fit into the bag. Otherwise the slot keeps all of them,
// and the one on the body would be one too many.
bool CraftService::CanPutOn(ObjectType product, EEquipmentType kind, int count) {
  if (kind == EEquipmentType::None || FindEquippedItem(_game, kind)) return false;
  return count == 1 || _containerService.CanAddItem(product, count - 1, _game.inventoryEntity()->uid().Value);
}

}  // namespace game::items
