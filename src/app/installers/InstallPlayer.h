#pragma once

#include "engine/compose/Container.h"
#include "engine/scene/ScriptCatalog.h"

namespace app {

void AddPlayerScripts(engine::scene::ScriptCatalog& scripts);

// What the player sees, hears and steers: the stick and the pad on his screen, keys and mouse, and what
// answers where he stands and looks.
void InstallControls(engine::compose::Container& game, engine::scene::Object& canvas);
void InstallPlayer(engine::compose::Container& game);

// Lets the balloon take off by itself.
void InstallDebugFlight(engine::compose::Container& game);

}  // namespace app
