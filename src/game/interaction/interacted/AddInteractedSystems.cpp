/*
 * Registers the systems that deal with a press or a blow on a thing. The first two can set the
 * Interacted flag, the following ones are there to act on it, and the last two clear flags in
 * their Cleanup step. Keep a new system in the group it belongs to.
 */
#include "game/AddSystems.h"

#include "ecs/runtime/SystemCatalog.h"
#include "game/interaction/interacted/CollectItemInteractedSystem.h"
#include "game/interaction/interacted/HarvestInteractedSystem.h"
#include "game/interaction/interacted/InteractedCleanupSystems.h"
#include "game/interaction/interacted/InteractedWithDropContainerSystem.h"
#include "game/interaction/interacted/InteractedWithItemSystem.h"
#include "game/interaction/interacted/OpenInteractedSystems.h"
#include "game/interaction/interacted/UsableInteractedSystem.h"

namespace game::interaction {

void AddInteractedSystems(ecs::SystemCatalog& systems) {
  systems.Add<InteractedWithDropContainerSystem>();
  systems.Add<InteractedWithItemSystem>();
  systems.Add<HarvestInteractedSystem>();
  systems.Add<StationInteractedSystem>();
  systems.Add<UsableInteractedSystem>();
  systems.Add<OpenDropContainerInteractedSystem>();
  systems.Add<NoteInteractedSystem>();
  systems.Add<CollectItemInteractedSystem>();
  systems.Add<RemoveInteractedSystem>();
  systems.Add<RemoveEditingPlacementSystem>();
}

}  // namespace game::interaction
