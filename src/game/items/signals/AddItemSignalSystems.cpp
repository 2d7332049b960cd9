/*
 * Registers the signal systems of the items with the catalog, in two separate groups. The first
 * passes on container events and offers, the second tells the screens which container or station
 * to show.
 */
#include "game/AddSystems.h"

#include "ecs/runtime/SystemCatalog.h"
#include "game/items/signals/ContainerSignalSystems.h"
#include "game/items/signals/OfferSignalSystems.h"
#include "game/items/signals/OpenContainerSystems.h"
#include "game/items/signals/SignalFailAddItemInContainerSystem.h"

namespace game::items {

void AddItemSignalSystems(ecs::SystemCatalog& systems) {
  systems.Add<SignalAddItemInContainerSystem>();
  systems.Add<SignalRemoveItemFromContainerSystem>();
  systems.Add<SignalSplitItemInContainerSystem>();
  // Besides passing the failure on, this one may offer to enlarge the bag.
  systems.Add<SignalFailAddItemInContainerSystem>();
  systems.Add<SignalCompleteContainerExpandSystem>();

  systems.Add<SignalExecuteActionForAdsOrCoinsSystem>();
  systems.Add<SignalExecuteActionForCoinsSystem>();
  systems.Add<SignalExecuteActionForAdSystem>();
}

void AddOpenContainerSystems(ecs::SystemCatalog& systems) {
  systems.Add<SignalOpenDropContainerSystem>();
  systems.Add<SignalOpenStationSystem>();
}

}  // namespace game::items
