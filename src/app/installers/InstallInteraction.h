#pragma once

#include "engine/compose/Container.h"
#include "engine/scene/ScriptCatalog.h"

namespace app {

void AddInteractionScripts(engine::scene::ScriptCatalog& scripts);

// Shows the player what he can do with the thing that he aims at, and takes his presses.
void InstallInteractionPanel(engine::compose::Container& game, engine::scene::Object& canvas);

// Finds the thing that the player aims at.
void InstallInteraction(engine::compose::Container& game);

}  // namespace app
