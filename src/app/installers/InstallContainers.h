#pragma once

#include "engine/compose/Container.h"
#include "engine/scene/ScriptCatalog.h"

namespace app {

void AddContainerScripts(engine::scene::ScriptCatalog& scripts);

// The player's bag, what he wears, chests and crates.
void InstallContainerPanels(engine::compose::Container& game, engine::scene::Object& canvas);

}  // namespace app
