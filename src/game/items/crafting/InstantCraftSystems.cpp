/*
 * Makes items at once through the craft service, for nothing or against coins or an ad. A paid
 * craft takes two requests: the first only compares the player's coins with the price, the second
 * looks for a free slot, has coins and ingredients taken, and then crafts. What is asked for by
 * creating an action entity is still to come when the method returns. At a regular station the
 * product is also taken out of its slot.
 */
#include "game/items/crafting/InstantCraftSystems.h"

#include <algorithm>

#include "core/signals/ShowAlert.h"
#include "ecs/model/GameContext.h"
#include "ecs/model/action/ChangeCoins.h"
#include "ecs/model/action/TakeCraftedItem.h"
#include "ecs/model/common/Uid.h"
#include "ecs/model/game/Coins.h"
#include "ecs/model/game/Count.h"
#include "ecs/model/game/ObjectType.h"
#include "game/items/containers/Stacks.h"
#include "game/items/crafting/WaitingProduct.h"

namespace game::items {

using ecs::CompleteActionSourceType;

void CraftImmediatelySystem::CarryOut(const Request& request) {
  const ecs::CraftRequest craft = request.CraftRequest;
  // Products still lying in the station's slots go first. The same request is then made anew,
  // until no waiting product fits the bag, so the craft is put off but not lost.
  if (HandOutWaitingProducts(_game, _craftService, _containerService, craft.StationUid)) {
    _action.CreateEntity().AddCraftImmediately(craft);
    return;
  }
  if (!_containerService.CanEquipItemOrAddToInventory(craft.CraftItemType, 1))
    core::ShowAlert(_signals, "ERROR! No space in the inventory");
  const CraftResponse response =
      _craftService.InstantCraft(craft.StationUid, craft.CraftItemType, CompleteActionSourceType::Coins, 0);
  if (!response.Success) core::ShowAlert(_signals, "ERROR! Instant craft failed");
  if (response.StationType == ecs::StationType::Regular) _craftService.TakeItem(response.SlotUid);
  if (craft.ExecuteAction) craft.ExecuteAction();
}

void FrictionlessCraftSystem::CarryOut(const Request& request) {
  const bool isPaidWithCoins = request.SourceType == CompleteActionSourceType::Coins;
  // Having just the price is enough: with 50 coins a price of 50 passes, while one of 51 ends the
  // request without calling CompleteAction. The coins stay untouched until Pay.
  if (isPaidWithCoins && _game.playerEntity()->coins().Value < request.FrictionlessCraftRequest.CoinsPrice)
    return;
  _action.CreateEntity().AddCompleteFrictionlessCraft(request.FrictionlessCraftRequest, request.SourceType,
                                                      request.CompleteAction);
}

void CompleteFrictionlessCraftSystem::CarryOut(const Request& request) {
  const ecs::FrictionlessCraftRequest& craft = request.FrictionlessCraftRequest;
  // Has to come before Pay, since nothing below gives coins or ingredients back.
  if (!_craftService.HasFreeCraftingSlot(craft.StationUid)) {
    core::ShowAlert(_signals, "No free crafting slots");
    return;
  }
  Pay(request);
  const CraftResponse response =
      _craftService.InstantCraft(craft.StationUid, craft.CraftItemType, request.SourceType, craft.CoinsPrice);
  // All pieces lie in the slot before any is taken out, so that those without room wait there.
  if (request.SourceType == CompleteActionSourceType::Ads) {
    ecs::GameEntity& slot = *_game.GetEntityWithUid(response.SlotUid);
    // The number for the ad is a lower bound, not an addition: with a number of 3, a slot with 1
    // piece gets 3 and one with 5 keeps 5.
    slot.ReplaceCount(std::max(CountOf(slot), craft.AddedCountForAd));
  }
  if (response.StationType == ecs::StationType::Regular) {
    if (_containerService.CanEquipItemOrAddToInventory(craft.CraftItemType, 1))
      _craftService.TakeItem(response.SlotUid);
    // Pieces without room stay in the slot. In the next frame the ingredients have left the bag, and this
    // takes them out or offers room for them.
    _action.CreateEntity().AddTakeCraftedItem(response.SlotUid);
    if (craft.ExecuteAction) craft.ExecuteAction();
  }
  if (request.CompleteAction) request.CompleteAction();
}

// The price goes out as a negative change: 50 becomes -50. The ingredients are taken whatever the
// source, so an ad replaces only the coins.
void CompleteFrictionlessCraftSystem::Pay(const Request& request) {
  const ecs::FrictionlessCraftRequest& craft = request.FrictionlessCraftRequest;
  if (request.SourceType == CompleteActionSourceType::Coins)
    _action.CreateEntity().AddChangeCoins(
        ecs::VirtualBalanceSource{.Name = "InstantCraft",
                                  .Argument = std::string(engine::NameOf(craft.CraftItemType))},
        _game.playerEntity()->uid().Value, -craft.CoinsPrice);
  const ecs::Uid inventory = _game.inventoryEntity()->uid().Value;
  for (const ecs::ItemVo& item : craft.ItemsToRemove)
    _containerService.RemoveItem(item.Type, item.Count, inventory,
                                 ecs::ItemFromContainerSource::FrictionlessCraft);
}

}  // namespace game::items
