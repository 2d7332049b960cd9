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
#include "game/items/containers/Stacks.h"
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

// What is made by hand goes into the bag at once. An earlier product that found no room there comes first.
bool CraftSystem::PrepareBag(const ecs::CraftRequest& craft) {
  if (const ecs::GameEntity* waiting = FindWaitingProduct(_game, craft.StationUid)) {
    if (PrepareRoom(waiting->objectType().Value, CountOf(*waiting), craft)) {
      _craftService.TakeItem(waiting->uid().Value);
      Again(craft)();
    }
    return false;
  }
  const int count = _receiptService.GetCount(craft.CraftItemType, ecs::StationType::Regular);
  return PrepareRoom(craft.CraftItemType, std::max(count, 1), craft);
}

bool CraftSystem::PrepareRoom(ecs::ObjectType product, int count, const ecs::CraftRequest& craft) {
  if (_containerService.CanEquipItemOrAddToInventory(product, count)) return true;
  _action.CreateEntity().AddExpandContainer(_game.inventoryEntity()->uid().Value, 1, Again(craft));
  return false;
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
