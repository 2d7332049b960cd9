/*
 * Registers the systems that turn a look into an offer to interact. Detection comes first and
 * creates the request, the filters then try in turn to recognise its thing, and the order decides
 * which answer wins when a thing fits several.
 */
#include "game/AddSystems.h"

#include "ecs/runtime/SystemCatalog.h"
#include "game/interaction/aim/DetectInteractableObjectSystem.h"
#include "game/interaction/aim/InteractingFilters.h"
#include "game/interaction/aim/InteractingPlacedObjectFilterSystem.h"
#include "game/interaction/aim/InteractingResourceFilterSystem.h"
#include "game/interaction/aim/RemoveInteractingFromItemSystem.h"

namespace game::interaction {

void AddAimSystems(ecs::SystemCatalog& systems) {
  systems.Add<DetectInteractableObjectSystem>();
  systems.Add<InteractingPlacementFilterSystem>();
  systems.Add<InteractingStationFilterSystem>();
  systems.Add<InteractingPlacedObjectFilterSystem>();
  systems.Add<InteractingResourceFilterSystem>();
  systems.Add<InteractingDropContainerFilterSystem>();
  systems.Add<InteractingNoteFilterSystem>();
  systems.Add<InteractingUsableFilterSystem>();
  systems.Add<InteractingItemFilterSystem>();
  // Has to follow the other filters, since it destroys whatever requests they have left.
  systems.Add<InteractingClearFilterSystem>();
  systems.Add<RemoveInteractingFromItemSystem>();
}

}  // namespace game::interaction
