/*
 * Registers the systems for containers in one catalog: those that take, add, split, select,
 * expand, move and remove. The catalog receives them in the order of the calls, with the take
 * systems first and their completion last.
 */
#include "game/AddSystems.h"

#include "ecs/runtime/SystemCatalog.h"
#include "game/items/containers/AddAllRewardsInContainerSystem.h"
#include "game/items/containers/AddItemInContainerSystem.h"
#include "game/items/containers/CompleteExpandContainerSystem.h"
#include "game/items/containers/CompleteTakeItemsSystems.h"
#include "game/items/containers/ExpandContainerSystem.h"
#include "game/items/containers/MoveCoinsIntoPurseSystem.h"
#include "game/items/containers/MoveItemToAnotherContainerSystem.h"
#include "game/items/containers/RemoveItemFromContainerSystem.h"
#include "game/items/containers/SelectionSystems.h"
#include "game/items/containers/SplitItemInContainerSystem.h"
#include "game/items/containers/TakeItemsSystems.h"

namespace game::items {

void AddContainerSystems(ecs::SystemCatalog& systems) {
  systems.Add<TakeDoubleItemsFromContainerSystem>();
  systems.Add<TakeAllItemsFromContainerSystem>();
  systems.Add<AddItemInContainerSystem>();
  systems.Add<AddAllRewardsInContainerSystem>();
  systems.Add<SplitItemInContainerSystem>();
  systems.Add<SelectSlotSystem>();
  systems.Add<UnselectSlotSystem>();
  // The request to expand is registered ahead of its completion, in which the slots are added.
  systems.Add<ExpandContainerSystem>();
  systems.Add<CompleteExpandContainerSystem>();
  systems.Add<MoveItemToAnotherContainerSystem>();
  systems.Add<RemoveItemFromContainerSystem>();
  systems.Add<SelectItemInContainerSystem>();
  systems.Add<MoveCoinsIntoPurseSystem>();

  // Completing a take depends on how many stacks are still in the container, which can be told
  // only after the moves. Keep these behind the systems above.
  systems.Add<CompleteTakeAllItemsFromContainerSystem>();
  systems.Add<CompleteTakeDoubleItemsFromContainerSystem>();
}

}  // namespace game::items
