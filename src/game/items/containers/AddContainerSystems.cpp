#include "game/items/containers/AddContainerSystems.h"

#include "ecs/runtime/SystemCatalog.h"
#include "game/items/containers/AddAllRewardsInContainerSystem.h"
#include "game/items/containers/AddItemInContainerSystem.h"
#include "game/items/containers/CompleteExpandContainerSystem.h"
#include "game/items/containers/CompleteTakeItemsSystems.h"
#include "game/items/containers/ExpandContainerSystem.h"
#include "game/items/containers/MoveItemToAnotherContainerSystem.h"
#include "game/items/containers/RemoveItemFromContainerSystem.h"
#include "game/items/containers/SelectionSystems.h"
#include "game/items/containers/SplitItemInContainerSystem.h"
#include "game/items/containers/TakeItemsSystems.h"

namespace game::items {

void AddContainerSystems(ecs::SystemCatalog& systems) {
  systems.Add<TakeDoubleItemsFromContainerSystem>("TakeDoubleItemsFromContainerSystem");
  systems.Add<TakeAllItemsFromContainerSystem>("TakeAllItemsFromContainerSystem");
  systems.Add<AddItemInContainerSystem>("AddItemInContainerSystem");
  systems.Add<AddAllRewardsInContainerSystem>("AddAllRewardsInContainerSystem");
  systems.Add<SplitItemInContainerSystem>("SplitItemInContainerSystem");
  systems.Add<SelectSlotSystem>("SelectSlotSystem");
  systems.Add<UnselectSlotSystem>("UnselectSlotSystem");
  systems.Add<ExpandContainerSystem>("ExpandContainerSystem");
  systems.Add<CompleteExpandContainerSystem>("CompleteExpandContainerSystem");
  systems.Add<MoveItemToAnotherContainerSystem>("MoveItemToAnotherContainerSystem");
  systems.Add<RemoveItemFromContainerSystem>("RemoveItemFromContainerSystem");
  systems.Add<SelectItemInContainerSystem>("SelectItemInContainerSystem");

  systems.Add<CompleteTakeAllItemsFromContainerSystem>("CompleteTakeAllItemsFromContainerSystem");
  systems.Add<CompleteTakeDoubleItemsFromContainerSystem>("CompleteTakeDoubleItemsFromContainerSystem");
}

}  // namespace game::items
