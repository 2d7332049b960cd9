/*
 * Adds the two tutorial systems to the catalog, InitTutorialSystem ahead of
 * CompleteTutorialSystem.
 */
#include "tutorial/AddSystems.h"

#include "ecs/runtime/SystemCatalog.h"
#include "tutorial/course/TutorialSystems.h"

namespace tutorial {

void AddTutorialSystems(ecs::SystemCatalog& systems) {
  systems.Add<InitTutorialSystem>();
  systems.Add<CompleteTutorialSystem>();
}

}  // namespace tutorial
