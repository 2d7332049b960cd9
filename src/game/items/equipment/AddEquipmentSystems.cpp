#include "game/items/equipment/AddEquipmentSystems.h"

#include "ecs/runtime/SystemCatalog.h"
#include "game/items/equipment/DurabilitySystems.h"
#include "game/items/equipment/EquipItemIntoEquipmentSlotSystem.h"
#include "game/items/equipment/EquipItemSystem.h"
#include "game/items/equipment/EquipNewItemAfterDestroyOldSystem.h"
#include "game/items/equipment/RemoveFromHandsSystems.h"

namespace game::items {

void AddEquipmentSystems(ecs::SystemCatalog& systems) {
  systems.Add<EquipItemSystem>("EquipItemSystem");
  systems.Add<RemoveEquippedItemFromHandsByDisarmSystem>("RemoveEquippedItemFromHandsByDisarmSystem");
  systems.Add<EquipItemIntoEquipmentSlotSystem>("EquipItemIntoEquipmentSlotSystem");
  systems.Add<ItemDurabilitySystem>("ItemDurabilitySystem");
  systems.Add<EquipNewItemAfterDestroyOldSystem>("EquipNewItemAfterDestroyOldSystem");
  systems.Add<RestoreEquippedItemDurabilityWhenCountChangedSystem>(
      "RestoreEquippedItemDurabilityWhenCountChangedSystem");
  systems.Add<RemoveEquippedItemOrToolFromHandsByDestroySystem>(
      "RemoveEquippedItemOrToolFromHandsByDestroySystem");
}

}  // namespace game::items
