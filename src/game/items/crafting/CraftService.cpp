/*
 * Makes products in the slots of stations and hands them out. A craft finds a free slot, writes
 * the product, its count, its price and its end time into the slot entity, and only then takes the
 * ingredients from the bag. Taking a product does not clear the slot here: it creates requests
 * that add the pieces to the equipment or the bag, and each request names the slot that the pieces
 * come from. A slot is busy as long as it has an object type, so a finished product still blocks
 * it until it is cleared.
 */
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

// For uids that have to exist: an unknown one throws, so callers can use the result without a
// check.
GameEntity& CraftService::Entity(Uid uid) const {
  GameEntity* const entity = _game.GetEntityWithUid(uid);
  if (!entity) throw engine::Error("[CraftService] Nothing has " + uid.ToString());
  return *entity;
}

ecs::StationType CraftService::TypeOf(Uid stationUid) const {
  return Entity(stationUid).station().Type;
}

// Crafts by hand need no unlocking: while a product waits for room in the bag, the next slot is used.
bool CraftService::IsOpen(const GameEntity& slot) const {
  return slot.isAvailable() || TypeOf(slot.inContainer().Uid) == ecs::StationType::Regular;
}

// The first slot that is both open and without a product. Callers have to compare the result with
// Uid::Empty, which means that there is none.
Uid CraftService::GetFreeCraftingSlot(Uid stationUid) {
  for (const GameEntity& slot : _game.GetEntitiesWithInContainer(stationUid))
    if (IsOpen(slot) && !slot.hasObjectType()) return slot.uid().Value;
  return Uid::Empty;
}

bool CraftService::HasFreeCraftingSlot(Uid stationUid) {
  return GetFreeCraftingSlot(stationUid) != Uid::Empty;
}

// No value means that every slot is open. That is always so for a Regular station, because IsOpen
// accepts all of its slots.
std::optional<Uid> CraftService::GetLockedCraftingSlot(Uid stationUid) {
  for (const GameEntity& slot : _game.GetEntitiesWithInContainer(stationUid))
    if (!IsOpen(slot)) return slot.uid().Value;
  return {};
}

// Both failures, no free slot and too few ingredients, return before anything is changed.
// CraftSystem makes sure of a free slot first, and so takes a failure as a lack of ingredients.
CraftResponse CraftService::Craft(Uid stationUid, ObjectType craftedItemType) {
  const Uid slot = GetFreeCraftingSlot(stationUid);
  if (slot == Uid::Empty) return CraftResponse::Fail;
  const ecs::StationType station = TypeOf(stationUid);
  const Uid inventory = _game.inventoryEntity()->uid().Value;
  const std::vector<ecs::ItemVo>& ingredients = _receiptService.GetIncomeObjects(station, craftedItemType);
  // Each ingredient is compared on its own: with 2 held of 3 needed the craft fails, however many
  // of the others there are.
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

// Starts a product without looking at the bag: ingredients are neither checked nor removed. The
// price is not charged here either, it only travels into the response together with the source.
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
  // Comes before the first write to the slot, so that a negative time throws while the slot is
  // still free.
  const int seconds = _receiptService.GetProcessTimeS(craftedItemType, stationType);
  if (seconds < 0)
    throw engine::ArgumentError("craftingTimeS should be greater then zero, craftedItemType: " +
                                std::string(engine::NameOf(craftedItemType)));
  const int count = _receiptService.GetCount(craftedItemType, stationType);

  GameEntity& slot = Entity(freeSlotUid);
  // From here on GetFreeCraftingSlot passes this slot over.
  slot.AddObjectType(craftedItemType);
  // With 0 seconds the product is complete at once and gets no end time. With 30 it is due 30
  // seconds from now, in UTC.
  if (seconds < 1)
    slot.isCompleted(true);
  else
    slot.ReplaceUtcEndDateTime(_dateTimeService.UtcNow() + engine::TimeSpan::FromSeconds(seconds));
  slot.ReplaceCount(count);
  // The price of the recipe, not the one that was passed in. SpeedUpItem reports it later when the
  // player pays with coins.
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
  // The slot must still hold its product, since type and count are read from it for the response.
  // Without a running countdown nothing changes and the call only reports.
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
  // An empty slot has nothing to give. No free pieces means that requests of this frame already
  // take them all, so a second call does not hand out the same product twice.
  if (!slot.hasObjectType() || CountFree(_action, slot) == 0) return;
  const ObjectType product = slot.objectType().Value;
  const EEquipmentType kind = _objects.GetObject(product).EquipmentType;
  int count = slot.count().Value;
  // One piece goes onto the body if nothing of its kind is worn, the rest into the bag. Of 3
  // pieces 1 is equipped and 2 go to the bag; a single piece leaves a count of 0 and makes no bag
  // request, unless equipping fails. The callback copies the uid and the type but keeps a pointer
  // to this service, which must outlive the request.
  if (kind != EEquipmentType::None && !FindEquippedItem(_game, kind)) {
    // Another one may come first in the same frame. Then this one goes into the bag, too.
    TakeOut(craftingSlotUid, {.ObjectType = product,
                              .Count = 1,
                              .ContainerUid = _game.equipmentEntity()->uid().Value,
                              .Source = ecs::ItemToContainerSource::Craft,
                              .FailAction = [=, this] { PutIntoBag(craftingSlotUid, product, 1); },
                              .MaxItemCountInSlot = 1,
                              .SlotIndex = _equipmentSlots.GetIndex(kind)});
    --count;
  }
  if (count > 0) PutIntoBag(craftingSlotUid, product, count);
}

// As many as fit. When none does, the player is told so.
void CraftService::PutIntoBag(Uid craftingSlotUid, ObjectType product, int count) {
  const Uid inventory = _game.inventoryEntity()->uid().Value;
  const long long room = CountRoom(_game, inventory, product, _objects.GetObject(product).MaxItemCountInSlot);
  // With room for 5 and a count of 8 the request is for 5, and the other 3 stay in the slot.
  // Without room all 8 are requested, so that the request fails and the player hears of it. The
  // smaller value never exceeds count, so the cast to int loses nothing.
  TakeOut(craftingSlotUid, {.ObjectType = product,
                            .Count = room > 0 ? static_cast<int>(std::min<long long>(room, count)) : count,
                            .ContainerUid = inventory,
                            .Source = ecs::ItemToContainerSource::Craft});
  _action.CreateEntity().AddSelectItemInContainer(product, inventory);
}

// What arrives leaves the slot.
void CraftService::TakeOut(Uid craftingSlotUid, ecs::AddItemToContainerData pieces) {
  // Both components belong on one entity: that ties the pieces which arrive to the slot they have
  // to leave.
  ecs::ActionEntity& request = _action.CreateEntity();
  request.AddAddItemToContainer(std::move(pieces));
  request.AddCraftItemOver(craftingSlotUid);
}

}  // namespace game::items
