/*
 * Registers the developers' systems in the catalog, or none when WICKERWIND_RELEASE is defined.
 * Both branches define the same function, so callers need no check of their own.
 */
#include "ui/AddSystems.h"

#ifndef WICKERWIND_RELEASE
#include "ecs/runtime/SystemCatalog.h"
#include "ui/debug/DebugDestroyAnyObjectSystem.h"
#include "ui/debug/DebugGuiSystem.h"
#include "ui/debug/DebugHealthSystem.h"
#include "ui/debug/DebugLookControlSystem.h"
#include "ui/debug/DebugMoveControlSystem.h"
#include "ui/debug/DebugToolSystem.h"
#include "ui/debug/DisableTutorialDebugSystem.h"

namespace ui::debug {

void AddDebugSystems(ecs::SystemCatalog& systems) {
  systems.Add<DebugGuiSystem>();
  systems.Add<DebugToolSystem>();
  systems.Add<DebugMoveControlSystem>();
  systems.Add<DebugLookControlSystem>();
  systems.Add<DisableTutorialDebugSystem>();
  systems.Add<DebugHealthSystem>();
  systems.Add<DebugDestroyAnyObjectSystem>();
}

}  // namespace ui::debug
#else
namespace ui::debug {

// Has to keep the signature of the other branch, or only release builds would break.
void AddDebugSystems(ecs::SystemCatalog&) {}

}  // namespace ui::debug
#endif
