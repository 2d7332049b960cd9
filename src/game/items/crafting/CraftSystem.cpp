#include "game/items/crafting/CraftSystem.h"

#include <algorithm>

#include "core/signals/ShowAlert.h"
#include "ecs/model/GameContext.h"
#include "ecs/model/SignalContext.h"
#include "ecs/model/action/ExpandContainer.h"
#include "ecs/model/action/UnlockCraftingSlot.h"
#include "ecs/model/common/Uid.h"
#include "ecs/model/game/ObjectType.h"
#include "ecs/model/signal/SignalFrictionlessCraft.h"
#include "game/items/crafting/WaitingProduct.h"

namespace game::items {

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
  if (isByHand) _craftService.TakeItem(response.SlotUid);
  if (craft.ExecuteAction) craft.ExecuteAction();
}

// What is made by hand goes into the bag at once. Earlier products that found no room there come first.
bool CraftSystem::PrepareBag(const ecs::CraftRequest& craft) {
  if (HandOutWaitingProducts(_game, _craftService, _containerService, craft.StationUid)) {
    Again(craft)();
    return false;
  }
  const int count = std::max(_receiptService.GetCount(craft.CraftItemType, ecs::StationType::Regular), 1);
  if (!_containerService.CanEquipItemOrAddToInventory(craft.CraftItemType, count)) {
    _action.CreateEntity().AddExpandContainer(_game.inventoryEntity()->uid().Value, 1, Again(craft));
    return false;
  }
  return PrepareSlot(craft);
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
