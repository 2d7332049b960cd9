#pragma once

#include "engine/compose/Container.h"
#include "engine/scene/ScriptCatalog.h"

namespace app {

// The ground and what it carries, the objects that lie on it, and the tie between entities and the scene.
void AddMapScripts(engine::scene::ScriptCatalog& scripts);
void InstallMap(engine::compose::Container& game);

}  // namespace app
