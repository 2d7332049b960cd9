#include "game/input/AddInputSystems.h"

#include "ecs/runtime/SystemCatalog.h"
#include "game/input/AttackTargetSystem.h"
#include "game/input/DisableBuildingSystem.h"
#include "game/input/EnableBuildingSystem.h"
#include "game/input/InteractNoToolSystem.h"
#include "game/input/InteractWithDropContainerSystem.h"
#include "game/input/InteractWithItemSystem.h"
#include "game/input/OpenCraftSystem.h"
#include "game/input/PlayerInputSystem.h"
#include "game/input/PlayerJumpSystem.h"

namespace game::input {

void AddInputSystems(ecs::SystemCatalog& systems) {
  systems.Add<PlayerInputSystem>("PlayerInputSystem");
  systems.Add<PlayerJumpSystem>("PlayerJumpSystem");
  systems.Add<InteractNoToolSystem>("InteractNoToolSystem");
  systems.Add<InteractWithDropContainerSystem>("InteractWithDropContainerSystem");
  systems.Add<AttackTargetSystem>("AttackTargetSystem");
  systems.Add<InteractWithItemSystem>("InteractWithItemSystem");
  systems.Add<OpenCraftSystem>("OpenCraftSystem");
  systems.Add<EnableBuildingSystem>("EnableBuildingSystem");
  systems.Add<DisableBuildingSystem>("DisableBuildingSystem");
}

}  // namespace game::input
