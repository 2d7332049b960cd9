#include "game/interaction/aim/AddAimSystems.h"

#include "ecs/runtime/SystemCatalog.h"
#include "game/interaction/aim/DetectInteractableObjectSystem.h"
#include "game/interaction/aim/InteractingFilters.h"
#include "game/interaction/aim/InteractingPlacedObjectFilterSystem.h"
#include "game/interaction/aim/InteractingResourceFilterSystem.h"
#include "game/interaction/aim/RemoveInteractingFromItemSystem.h"

namespace game::interaction {

void AddAimSystems(ecs::SystemCatalog& systems) {
  systems.Add<DetectInteractableObjectSystem>("DetectInteractableObjectSystem");
  systems.Add<InteractingPlacementFilterSystem>("InteractingPlacementFilterSystem");
  systems.Add<InteractingStationFilterSystem>("InteractingStationFilterSystem");
  systems.Add<InteractingPlacedObjectFilterSystem>("InteractingPlacedObjectFilterSystem");
  systems.Add<InteractingResourceFilterSystem>("InteractingResourceFilterSystem");
  systems.Add<InteractingDropContainerFilterSystem>("InteractingDropContainerFilterSystem");
  systems.Add<InteractingNoteFilterSystem>("InteractingNoteFilterSystem");
  systems.Add<InteractingUsableFilterSystem>("InteractingUsableFilterSystem");
  systems.Add<InteractingItemFilterSystem>("InteractingItemFilterSystem");
  systems.Add<InteractingClearFilterSystem>("InteractingClearFilterSystem");
  systems.Add<RemoveInteractingFromItemSystem>("RemoveInteractingFromItemSystem");
}

}  // namespace game::interaction
