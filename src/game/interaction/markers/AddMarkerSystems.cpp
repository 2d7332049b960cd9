/*
 * Enters the systems that add, draw, place and remove markers into the catalog that it is given.
 * It keeps nothing itself, so the catalog is all that changes.
 */
#include "game/interaction/markers/AddMarkerSystems.h"

#include "ecs/runtime/SystemCatalog.h"
#include "game/interaction/markers/MarkedSystems.h"
#include "game/interaction/markers/MarkerLateSystems.h"
#include "game/interaction/markers/NewMarkerSystems.h"
#include "game/interaction/markers/PressedMarkerSystem.h"

namespace game::interaction {

void AddMarkerSystems(ecs::SystemCatalog& systems) {
  // The name is a plain string beside the type, so renaming a class does not change it; the two
  // must be kept alike by hand.
  systems.Add<AddMarkerSystem>("AddMarkerSystem");
  systems.Add<RemoveMarkerSystem>("RemoveMarkerSystem");
  systems.Add<MarkerInstantiateSystem>("MarkerInstantiateSystem");
  systems.Add<MarkerDistanceAddSystem>("MarkerDistanceAddSystem");
  systems.Add<MarkerSpriteSystem>("MarkerSpriteSystem");
  systems.Add<MarkerDistanceSystem>("MarkerDistanceSystem");
  systems.Add<MarkerPositionSystem>("MarkerPositionSystem");
  systems.Add<MarkerDirectionSystem>("MarkerDirectionSystem");
  systems.Add<PressedMarkerSystem>("PressedMarkerSystem");
  // Registered after the systems that work on markers, so it also comes last in the catalog's
  // order of registration.
  systems.Add<RemoveMarkerIfNoOwnerSystem>("RemoveMarkerIfNoOwnerSystem");
}

}  // namespace game::interaction
