#include "game/items/fuel/AddFuelSystems.h"

#include "ecs/runtime/SystemCatalog.h"
#include "game/items/fuel/AddFuelItemsFromContainerToConsumerSystem.h"
#include "game/items/fuel/BurnSystems.h"
#include "game/items/fuel/CountFuelSystems.h"
#include "game/items/fuel/FillSlotSystems.h"
#include "game/items/fuel/UnlockFuelSlotSystems.h"

namespace game::items {

void AddFuelSystems(ecs::SystemCatalog& systems) {
  systems.Add<UnlockFuelSlotSystem>("UnlockFuelSlotSystem");
  systems.Add<CompleteUnlockFuelSlotSystem>("CompleteUnlockFuelSlotSystem");
  systems.Add<RecalculateFuelInContainerItemByCountSystem>("RecalculateFuelInContainerItemByCountSystem");

  systems.Add<AddItemFromContainerToFuelSlotSystem>("AddItemFromContainerToFuelSlotSystem");
  systems.Add<AddItemToFuelSlotSystem>("AddItemToFuelSlotSystem");
  systems.Add<GenerateItemsInFuelSlotSystem>("GenerateItemsInFuelSlot");
  systems.Add<FuelConsumerOnProcessingSystem>("FuelConsumerOnProcessingSystem");
  systems.Add<AddFuelItemsFromContainerToConsumerSystem>("AddFuelItemsFromContainerToConsumerSystem");
  systems.Add<ConsumeFuelFromFuelSlotSystem>("ConsumeFuelFromFuelSlotSystem");
  systems.Add<RecalculateCountByFuelSystem>("RecalculateCountByFuelSystem");
  systems.Add<FuelSlotBecomesEmptySystem>("FuelSlotBecomesEmptySystem");
}

}  // namespace game::items
