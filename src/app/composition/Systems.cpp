#include "app/composition/Installers.h"
#include "ecs/runtime/EngineTimeProvider.h"
#include "ecs/runtime/UidInitializeSystem.h"
#include "ui/windows/WindowInitializeSystem.h"

namespace app {

// Each subject adds its systems here; when they run, the SystemList says.
void AddSystems(ecs::SystemCatalog& systems) {
  systems.Add<ecs::EngineTimeProvider, core::ITimeProvider>("EngineTimeProvider");
  systems.Add<ecs::UidInitializeSystem>("UidInitializeSystem");
  systems.Add<ui::windows::WindowInitializeSystem>("WindowInitializeSystem");
}

}  // namespace app
