#include "ui/markers/AddMarkerSystems.h"

#include "ecs/runtime/SystemCatalog.h"
#include "ui/markers/MarkedSystems.h"
#include "ui/markers/MarkerLateSystems.h"
#include "ui/markers/NewMarkerSystems.h"
#include "ui/markers/PressedMarkerSystem.h"

namespace ui::markers {

void AddMarkerSystems(ecs::SystemCatalog& systems) {
  systems.Add<AddMarkerSystem>("AddMarkerSystem");
  systems.Add<RemoveMarkerSystem>("RemoveMarkerSystem");
  systems.Add<MarkerInstantiateSystem>("MarkerInstantiateSystem");
  systems.Add<MarkerDistanceAddSystem>("MarkerDistanceAddSystem");
  systems.Add<MarkerSpriteSystem>("MarkerSpriteSystem");
  systems.Add<MarkerDistanceSystem>("MarkerDistanceSystem");
  systems.Add<MarkerPositionSystem>("MarkerPositionSystem");
  systems.Add<MarkerDirectionSystem>("MarkerDirectionSystem");
  systems.Add<PressedMarkerSystem>("PressedMarkerSystem");
  systems.Add<RemoveMarkerIfNoOwnerSystem>("RemoveMarkerIfNoOwnerSystem");
}

}  // namespace ui::markers
