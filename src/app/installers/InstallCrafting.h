#pragma once

#include "engine/compose/Container.h"
#include "engine/scene/ScriptCatalog.h"

namespace app {

void AddCraftingScripts(engine::scene::ScriptCatalog& scripts);

// What the player makes, with his hands and at stations, and the panels for it.
void InstallCrafting(engine::compose::Container& game);
void InstallCraftingPanels(engine::compose::Container& game, engine::scene::Object& canvas);

}  // namespace app
