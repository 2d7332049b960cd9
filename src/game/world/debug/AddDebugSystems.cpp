/*
 * Registers the systems for developers, each under an explicit name, unless WICKERWIND_RELEASE is
 * defined. The includes stand inside the same condition, so a release build doesn't even read
 * those headers. A new debug system needs both its include and its Add in the first branch.
 */
#include "game/world/debug/AddDebugSystems.h"

#ifndef WICKERWIND_RELEASE
#include "ecs/runtime/SystemCatalog.h"
#include "game/world/debug/DebugDestroyAnyObjectSystem.h"
#include "game/world/debug/DebugGuiSystem.h"
#include "game/world/debug/DebugHealthSystem.h"
#include "game/world/debug/DebugLookControlSystem.h"
#include "game/world/debug/DebugMoveControlSystem.h"
#include "game/world/debug/DebugToolSystem.h"
#include "game/world/debug/DisableTutorialDebugSystem.h"

namespace game::world {

void AddDebugSystems(ecs::SystemCatalog& systems) {
  systems.Add<DebugGuiSystem>("DebugGuiSystem");
  systems.Add<DebugToolSystem>("DebugToolSystem");
  systems.Add<DebugMoveControlSystem>("DebugMoveControlSystem");
  systems.Add<DebugLookControlSystem>("DebugLookControlSystem");
  systems.Add<DisableTutorialDebugSystem>("DisableTutorialDebugSystem");
  systems.Add<DebugHealthSystem>("DebugHealthSystem");
  systems.Add<DebugDestroyAnyObjectSystem>("DebugDestroyAnyObjectSystem");
}

}  // namespace game::world
#else
namespace game::world {

// Keeps the same signature, so callers need no condition of their own.
void AddDebugSystems(ecs::SystemCatalog&) {}

}  // namespace game::world
#endif
