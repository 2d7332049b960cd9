#include "game/items/crafting/CraftSystem.h"

#include <algorithm>

#include "core/signals/ShowAlert.h"
#include "ecs/model/GameContext.h"
#include "ecs/model/SignalContext.h"
#include "ecs/model/action/ExpandContainer.h"
#include "ecs/model/action/TakeCraftedItem.h"
#include "ecs/model/action/UnlockCraftingSlot.h"
#include "ecs/model/common/Uid.h"
#include "ecs/model/game/ObjectType.h"
#include "ecs/model/signal/SignalFrictionlessCraft.h"
#include "game/items/containers/Stacks.h"
#include "game/items/crafting/WaitingProduct.h"

namespace game::items {

// A game that was saved before a product had reached the bag goes on with it.
void CraftSystem::Initialize() {
  if (const ecs::GameEntity* hands = _game.regularEntity())
    HandOutWaitingProducts(_game, _craftService, _containerService, hands->uid().Value);
}

void CraftSystem::CarryOut(const Request& request) {
  const ecs::CraftRequest craft = request.CraftRequest;
  const ecs::GameEntity* station = _game.GetEntityWithUid(craft.StationUid);
  if (!station) return;
  const bool isByHand = station->station().Type == ecs::StationType::Regular;
  if (!(isByHand ? PrepareBag(craft) : PrepareSlot(craft))) return;

  const CraftResponse response = _craftService.Craft(craft.StationUid, craft.CraftItemType);
  if (!response.Success) {
    _signal.CreateEntity().AddSignalFrictionlessCraft(craft);
    return;
  }
  if (isByHand) HandOut(response);
  if (craft.ExecuteAction) craft.ExecuteAction();
}

// Into the bag, or onto the body. A full bag has room in the next frame, when the ingredients have left it.
void CraftSystem::HandOut(const CraftResponse& response) {
  if (_containerService.CanEquipItemOrAddToInventory(response.ItemType, response.ItemCount))
    _craftService.TakeItem(response.SlotUid);
  else
    _action.CreateEntity().AddTakeCraftedItem(response.SlotUid);
}

// What is made by hand needs room in the bag. Earlier products that found none come first.
bool CraftSystem::PrepareBag(const ecs::CraftRequest& craft) {
  if (HandOutWaitingProducts(_game, _craftService, _containerService, craft.StationUid)) {
    Again(craft)();
    return false;
  }
  const int count = std::max(_receiptService.GetCount(craft.CraftItemType, ecs::StationType::Regular), 1);
  if (!_containerService.CanEquipItemOrAddToInventory(craft.CraftItemType, count) && !FreesSlot(craft)) {
    _action.CreateEntity().AddExpandContainer(_game.inventoryEntity()->uid().Value, 1, Again(craft));
    return false;
  }
  return PrepareSlot(craft);
}

// True when the craft uses up a stack of the bag. Who builds needs the product at once, and so free room.
bool CraftSystem::FreesSlot(const ecs::CraftRequest& craft) {
  if (craft.ExecuteAction) return false;
  const auto stacks = _game.GetEntitiesWithInContainer(_game.inventoryEntity()->uid().Value).ToVector();
  const auto& ingredients = _receiptService.GetIncomeObjects(ecs::StationType::Regular, craft.CraftItemType);
  return std::ranges::any_of(ingredients, [&](const ecs::ItemVo& needed) {
    return std::ranges::any_of(stacks, [&](const ecs::GameEntity* stack) {
      const int count = IsStackOf(*stack, needed.Type) ? CountFree(_action, *stack) : 0;
      return count > 0 && count <= needed.Count;
    });
  });
}

bool CraftSystem::PrepareSlot(const ecs::CraftRequest& craft) {
  if (_craftService.HasFreeCraftingSlot(craft.StationUid)) return true;
  if (const std::optional<ecs::Uid> locked = _craftService.GetLockedCraftingSlot(craft.StationUid))
    _action.CreateEntity().AddUnlockCraftingSlot(*locked, Again(craft));
  else
    core::ShowAlert(_signals, "No free crafting slots");
  return false;
}

std::function<void()> CraftSystem::Again(const ecs::CraftRequest& craft) {
  return [&action = _action, craft] { action.CreateEntity().AddCraft(craft); };
}

}  // namespace game::items
