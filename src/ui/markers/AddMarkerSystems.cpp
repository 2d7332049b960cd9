#include "ui/AddSystems.h"

#include "ecs/runtime/SystemCatalog.h"
#include "ui/markers/MarkedSystems.h"
#include "ui/markers/MarkerLateSystems.h"
#include "ui/markers/NewMarkerSystems.h"
#include "ui/markers/PressedMarkerSystem.h"

namespace ui::markers {

void AddMarkerSystems(ecs::SystemCatalog& systems) {
  systems.Add<AddMarkerSystem>();
  systems.Add<RemoveMarkerSystem>();
  systems.Add<MarkerInstantiateSystem>();
  systems.Add<MarkerDistanceAddSystem>();
  systems.Add<MarkerSpriteSystem>();
  systems.Add<MarkerDistanceSystem>();
  systems.Add<MarkerPositionSystem>();
  systems.Add<MarkerDirectionSystem>();
  systems.Add<PressedMarkerSystem>();
  systems.Add<RemoveMarkerIfNoOwnerSystem>();
}

}  // namespace ui::markers
