#include "game/interaction/interacted/AddInteractedSystems.h"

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
  systems.Add<InteractedWithDropContainerSystem>("InteractedWithDropContainerSystem");
  systems.Add<InteractedWithItemSystem>("InteractedWithItemSystem");
  systems.Add<HarvestInteractedSystem>("HarvestInteractedSystem");
  systems.Add<StationInteractedSystem>("StationInteractedSystem");
  systems.Add<UsableInteractedSystem>("UsableInteractedSystem");
  systems.Add<OpenDropContainerInteractedSystem>("OpenDropContainerInteractedSystem");
  systems.Add<NoteInteractedSystem>("NoteInteractedSystem");
  systems.Add<CollectItemInteractedSystem>("CollectItemInteractedSystem");
  systems.Add<RemoveInteractedSystem>("RemoveInteractedSystem");
  systems.Add<RemoveEditingPlacementSystem>("RemoveEditingPlacementSystem");
}

}  // namespace game::interaction
