/*
 * Registers the systems for putting on, wearing out and taking off equipment. They are named by
 * type alone, without constructor arguments.
 */
#include "game/AddSystems.h"

#include "ecs/runtime/SystemCatalog.h"
#include "game/items/equipment/DurabilitySystems.h"
#include "game/items/equipment/EquipItemIntoEquipmentSlotSystem.h"
#include "game/items/equipment/EquipItemSystem.h"
#include "game/items/equipment/EquipNewItemAfterDestroyOldSystem.h"
#include "game/items/equipment/RemoveFromHandsSystems.h"

namespace game::items {

void AddEquipmentSystems(ecs::SystemCatalog& systems) {
  systems.Add<EquipItemSystem>();
  systems.Add<RemoveEquippedItemFromHandsByDisarmSystem>();
  systems.Add<EquipItemIntoEquipmentSlotSystem>();
  // Works together with RestoreEquippedItemDurabilityWhenCountChangedSystem below: this one
  // requests the removal of a worn piece, and the change of the count then wakes the other.
  systems.Add<ItemDurabilitySystem>();
  systems.Add<EquipNewItemAfterDestroyOldSystem>();
  systems.Add<RestoreEquippedItemDurabilityWhenCountChangedSystem>();
  systems.Add<RemoveEquippedItemOrToolFromHandsByDestroySystem>();
}

}  // namespace game::items
