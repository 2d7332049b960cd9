#include "game/items/crafting/CraftSystem.h"

#include <algorithm>

#include "core/signals/ShowAlert.h"
#include "ecs/model/GameContext.h"
#include "ecs/model/SignalContext.h"
#include "ecs/model/action/ExpandContainer.h"
#include "ecs/model/action/UnlockCraftingSlot.h"
#include "ecs/model/common/Uid.h"
#include "ecs/model/game/Count.h"
#include "ecs/model/game/ObjectType.h"
#include "ecs/model/game/Station.h"
#include "ecs/model/signal/SignalFrictionlessCraft.h"

namespace game::items {

void CraftSystem::CarryOut(const Request& request) {
  const ecs::CraftRequest craft = request.CraftRequest;
  const ecs::GameEntity* station = _game.GetEntityWithUid(craft.StationUid);
  if (!station) return;
  const bool isByHand = station->station().Type == ecs::StationType::Regular;
  if (!(isByHand ? IsBagReady(craft) : IsSlotReady(craft))) return;

  const CraftResponse response = _craftService.Craft(craft.StationUid, craft.CraftItemType);
  if (!response.Success) {
    _signal.CreateEntity().AddSignalFrictionlessCraft(craft);
    return;
  }
  if (isByHand) _craftService.TakeItem(response.SlotUid);
  if (craft.ExecuteAction) craft.ExecuteAction();
}

// What is made by hand goes into the bag at once. Something that found no room there is still in his hands
// and comes first.
bool CraftSystem::IsBagReady(const ecs::CraftRequest& craft) {
  for (const ecs::GameEntity& slot : _game.GetEntitiesWithInContainer(craft.StationUid)) {
    if (!slot.hasObjectType()) continue;
    if (HasRoom(slot.objectType().Value, slot.count().Value, craft)) {
      _craftService.TakeItem(slot.uid().Value);
      Again(craft)();
    }
    return false;
  }
  const int count = _receiptService.GetCount(craft.CraftItemType, ecs::StationType::Regular);
  return HasRoom(craft.CraftItemType, std::max(count, 1), craft);
}

bool CraftSystem::HasRoom(ecs::ObjectType product, int count, const ecs::CraftRequest& craft) {
  if (_containerService.CanEquipItemOrAddToInventory(product, count)) return true;
  _action.CreateEntity().AddExpandContainer(_game.inventoryEntity()->uid().Value, 1, Again(craft));
  return false;
}

bool CraftSystem::IsSlotReady(const ecs::CraftRequest& craft) {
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
