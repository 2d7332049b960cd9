#pragma once

#include "engine/compose/Container.h"
#include "engine/scene/ScriptCatalog.h"

namespace app {

void AddContainerScripts(engine::scene::ScriptCatalog& scripts);

// The panels with the player's bag, with what he wears, with chests and crates, and the pop-ups that speak to
// him.
void InstallContainerPanels(engine::compose::Container& game, engine::scene::Object& canvas);

}  // namespace app
