#include "game/items/signals/AddItemSignalSystems.h"

#include "ecs/runtime/SystemCatalog.h"
#include "game/items/signals/ContainerSignalSystems.h"
#include "game/items/signals/OfferSignalSystems.h"
#include "game/items/signals/OpenContainerSystems.h"
#include "game/items/signals/SignalFailAddItemInContainerSystem.h"

namespace game::items {

void AddItemSignalSystems(ecs::SystemCatalog& systems) {
  systems.Add<SignalAddItemInContainerSystem>("SignalAddItemInContainerSystem");
  systems.Add<SignalRemoveItemFromContainerSystem>("SignalRemoveItemFromContainerSystem");
  systems.Add<SignalSplitItemInContainerSystem>("SignalSplitItemInContainerSystem");
  systems.Add<SignalFailAddItemInContainerSystem>("SignalFailAddItemInContainerSystem");
  systems.Add<SignalCompleteContainerExpandSystem>("SignalCompleteContainerExpandSystem");

  systems.Add<SignalExecuteActionForAdsOrCoinsSystem>("SignalExecuteActionForAdsOrCoinsSystem");
  systems.Add<SignalExecuteActionForCoinsSystem>("SignalExecuteActionForCoinsSystem");
  systems.Add<SignalExecuteActionForAdSystem>("SignalExecuteActionForAdSystem");
}

void AddOpenContainerSystems(ecs::SystemCatalog& systems) {
  systems.Add<SignalOpenDropContainerSystem>("SignalOpenDropContainerSystem");
  systems.Add<SignalOpenStationSystem>("SignalOpenStationSystem");
}

}  // namespace game::items
