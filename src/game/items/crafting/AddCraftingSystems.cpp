#include "game/items/crafting/AddCraftingSystems.h"

#include "ecs/runtime/SystemCatalog.h"
#include "game/items/crafting/CraftSignalSystems.h"
#include "game/items/crafting/CraftSystem.h"
#include "game/items/crafting/InstantCraftSystems.h"
#include "game/items/crafting/SlotRequestSystems.h"
#include "game/items/crafting/SlotTimeSystems.h"
#include "game/items/crafting/UnlockCraftingSlotSystems.h"

namespace game::items {

void AddCraftingSystems(ecs::SystemCatalog& systems) {
  systems.Add<CompleteSpeedUpSystem>("CompleteSpeedUpSystem");
  systems.Add<SpeedUpCraftingItemSystem>("SpeedUpCraftingItemSystem");
  systems.Add<UnlockCraftingSlotSystem>("UnlockCraftingSlotSystem");
  systems.Add<CompleteUnlockCraftingSlotSystem>("CompleteUnlockCraftingSlotSystem");
  systems.Add<FrictionlessCraftSystem>("FrictionlessCraftSystem");
  systems.Add<TakeCraftedItemSystem>("TakeCraftedItemSystem");
  systems.Add<CompleteFrictionlessCraftSystem>("CompleteFrictionlessCraftSystem");
  systems.Add<CraftSystem>("CraftSystem");
  systems.Add<CraftImmediatelySystem>("CraftImmediatelySystem");
  systems.Add<CraftItemOverSystem>("CraftItemOverSystem");

  systems.Add<AddUtcDateTimeSystem>("AddUtcDateTimeSystem");
  systems.Add<RemoveUtcDateTimeSystem>("RemoveUtcDateTimeSystem");
  systems.Add<CraftingSlotProcessStartSystem>("CraftingSlotProcessStartSystem");
  systems.Add<CraftingSlotProcessOverSystem>("CraftingSlotProcessOverSystem");
}

void AddCraftSignalSystems(ecs::SystemCatalog& systems) {
  systems.Add<SignalCraftingSlotProcessingStartSystem>("SignalCraftingSlotProcessingStartSystem");
  systems.Add<SignalCraftingSlotProcessingOverSystem>("SignalCraftingSlotProcessingOverSystem");
  systems.Add<SignalFrictionlessCraftSystem>("SignalFrictionlessCraftSystem");
}

}  // namespace game::items
