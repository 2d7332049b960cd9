#pragma once

#include "engine/compose/Container.h"
#include "engine/scene/ScriptCatalog.h"

namespace app {

// The ground, the objects on it, and the links between entities and scene objects.
void AddMapScripts(engine::scene::ScriptCatalog& scripts);
void InstallMap(engine::compose::Container& game);

}  // namespace app
