/*
 * Adds the systems that unlock, fill and burn down fuel slots to the catalog, with unlocking
 * first.
 */
#include "game/AddSystems.h"

#include "ecs/runtime/SystemCatalog.h"
#include "game/items/fuel/AddFuelItemsFromContainerToConsumerSystem.h"
#include "game/items/fuel/BurnSystems.h"
#include "game/items/fuel/CountFuelSystems.h"
#include "game/items/fuel/FillSlotSystems.h"
#include "game/items/fuel/UnlockFuelSlotSystems.h"

namespace game::items {

void AddFuelSystems(ecs::SystemCatalog& systems) {
  systems.Add<UnlockFuelSlotSystem>();
  systems.Add<CompleteUnlockFuelSlotSystem>();
  systems.Add<RecalculateFuelInContainerItemByCountSystem>();

  systems.Add<AddItemFromContainerToFuelSlotSystem>();
  systems.Add<AddItemToFuelSlotSystem>();
  systems.Add<GenerateItemsInFuelSlot>();
  systems.Add<FuelConsumerOnProcessingSystem>();
  systems.Add<AddFuelItemsFromContainerToConsumerSystem>();
  // Takes the Fuel off a slot that has burnt out. The system added last then ends the burning of
  // that slot and lights the next one while the burner still runs.
  systems.Add<ConsumeFuelFromFuelSlotSystem>();
  systems.Add<RecalculateCountByFuelSystem>();
  systems.Add<FuelSlotBecomesEmptySystem>();
}

}  // namespace game::items
