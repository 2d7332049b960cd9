/*
 * Enters the crafting systems into the catalog in two separate groups. The first changes the game:
 * it carries out crafts, speeds them up, unlocks slots and follows the processing of a slot. The
 * second only shows the results.
 */
#include "game/AddSystems.h"

#include "ecs/runtime/SystemCatalog.h"
#include "game/items/crafting/CraftSignalSystems.h"
#include "game/items/crafting/CraftSystem.h"
#include "game/items/crafting/InstantCraftSystems.h"
#include "game/items/crafting/SlotRequestSystems.h"
#include "game/items/crafting/SlotTimeSystems.h"
#include "game/items/crafting/UnlockCraftingSlotSystems.h"

namespace game::items {

void AddCraftingSystems(ecs::SystemCatalog& systems) {
  systems.Add<CompleteSpeedUpSystem>();
  systems.Add<SpeedUpCraftingItemSystem>();
  systems.Add<UnlockCraftingSlotSystem>();
  systems.Add<CompleteUnlockCraftingSlotSystem>();
  systems.Add<FrictionlessCraftSystem>();
  systems.Add<TakeCraftedItemSystem>();
  systems.Add<CompleteFrictionlessCraftSystem>();
  systems.Add<CraftSystem>();
  systems.Add<CraftImmediatelySystem>();
  systems.Add<CraftItemOverSystem>();

  systems.Add<AddUtcDateTimeSystem>();
  systems.Add<RemoveUtcDateTimeSystem>();
  systems.Add<CraftingSlotProcessStartSystem>();
  systems.Add<CraftingSlotProcessOverSystem>();
}

// A group of its own, so that the caller can place it apart from the systems above, whose changes
// it shows at the end of a frame.
void AddCraftSignalSystems(ecs::SystemCatalog& systems) {
  systems.Add<SignalCraftingSlotProcessingStartSystem>();
  systems.Add<SignalCraftingSlotProcessingOverSystem>();
  systems.Add<SignalFrictionlessCraftSystem>();
}

}  // namespace game::items
