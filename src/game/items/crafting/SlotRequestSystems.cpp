/*
 * Finishes the craft in a slot early, hands out its product and clears it afterwards. An early
 * finish goes from an offer to a second request and then to the craft service. A product is first
 * asked for with TakeItem; when a request to add it has succeeded, the slot's count is lowered or
 * the slot emptied. Requests name a slot by its uid, and each step looks it up anew, because it
 * may have changed meanwhile.
 */
#include "game/items/crafting/SlotRequestSystems.h"

#include "ecs/model/GameContext.h"
#include "ecs/model/action/AddItemToContainer.h"
#include "ecs/model/action/ChangeCoins.h"
#include "ecs/model/action/CraftItemOver.h"
#include "ecs/model/action/ExpandContainer.h"
#include "ecs/model/common/Index.h"
#include "ecs/model/common/Uid.h"
#include "ecs/model/game/Coins.h"
#include "ecs/model/game/Count.h"
#include "ecs/model/game/InContainer.h"
#include "ecs/model/game/ObjectType.h"
#include "ecs/model/game/Station.h"

namespace game::items {

using ecs::CompleteActionSourceType;
using ecs::GameEntity;
using ecs::Uid;

void SpeedUpCraftingItemSystem::CarryOut(const Request& request) {
  const Uid uid = request.CraftingSlotUid;
  const GameEntity* slot = _game.GetEntityWithUid(uid);
  if (!slot || !slot->hasCoins()) return;
  const int price = slot->coins().Value;
  // The callback keeps the uid and the price instead of the slot pointer, since the answer comes
  // later. A refund thus equals the price that was offered.
  _offers.Execute("Do you want to take an item now?", price, "SpeedUp",
                  [this, uid, price](CompleteActionSourceType how) { SpeedUp(uid, how, price); });
}

// The craft may have ended by itself while the player looked at the offer. Then he gets his coins back.
void SpeedUpCraftingItemSystem::SpeedUp(Uid uid, CompleteActionSourceType how, int price) {
  const GameEntity* slot = _game.GetEntityWithUid(uid);
  if (slot && slot->isInProcessing())
    _action.CreateEntity().AddCompleteSpeedUp(uid, how);
  else if (how == CompleteActionSourceType::Coins)
    _action.CreateEntity().AddChangeCoins(ecs::VirtualBalanceSource{.Name = "SpeedUp"},
                                          _game.playerEntity()->uid().Value, price);
}

void CompleteSpeedUpSystem::CarryOut(const Request& request) {
  const GameEntity* slot = _game.GetEntityWithUid(request.CraftSlotUid);
  // Asked again here, as the craft may have ended after this request was made.
  if (slot && slot->isInProcessing())
    _signals.Fire(_craftService.SpeedUpItem(request.CraftSlotUid, request.SourceType));
}

void TakeCraftedItemSystem::CarryOut(const Request& request) {
  const Uid uid = request.CraftingSlotUid;
  const GameEntity* slot = _game.GetEntityWithUid(uid);
  if (!slot || !slot->hasObjectType()) return;
  // Asks for room for the whole count, not for one piece. The callback holds a reference to the
  // craft service, which has to outlive the offer.
  if (_containerService.CanEquipItemOrAddToInventory(slot->objectType().Value, slot->count().Value))
    _craftService.TakeItem(uid);
  else
    _action.CreateEntity().AddExpandContainer(_game.inventoryEntity()->uid().Value, 1,
                                              [&craft = _craftService, uid] { craft.TakeItem(uid); });
}

void CraftItemOverSystem::React(engine::entities::EntitySpan<ecs::ActionEntity> requests) {
  for (ecs::ActionEntity& request : requests) {
    request.isDestroyed(true);
    GameEntity* slot = _game.GetEntityWithUid(request.craftItemOver().CraftedSlotUid);
    if (slot && slot->hasObjectType()) TakeOut(*slot, request.addItemToContainer().Data.Count);
  }
}

void CraftItemOverSystem::TakeOut(GameEntity& slot, int count) {
  const GameEntity* station = _game.GetEntityWithUid(slot.inContainer().Uid);
  // Filled in before the slot is cleared, because the item type is gone afterwards.
  const signals::SignalTakeCraftedItem taken{
      .CraftSlotIndex = slot.index().Value,
      .StationType = station ? station->station().Type : ecs::StationType{},
      .ItemType = slot.objectType().Value,
      .ItemCount = count};
  // With 5 pieces in the slot and 3 added, 2 stay and the slot keeps its flags. With all 5 added,
  // type, price, count and flags go, and the slot is empty.
  if (const int left = slot.count().Value - count; left > 0) {
    slot.ReplaceCount(left);
  } else {
    slot.RemoveObjectType();
    slot.RemoveCoins();
    slot.RemoveCount();
    slot.isCompleted(false);
    slot.isInProcessing(false);
  }
  _signals.Fire(taken);
}

}  // namespace game::items
