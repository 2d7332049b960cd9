#pragma once

#include "engine/compose/Container.h"
#include "engine/scene/ScriptCatalog.h"

namespace app {

void AddPlayerScripts(engine::scene::ScriptCatalog& scripts);

// The camera, the move stick and look pad, keys and mouse, and the services that tell where the player stands
// and looks.
void InstallControls(engine::compose::Container& game, engine::scene::Object& canvas);
void InstallPlayer(engine::compose::Container& game);

// Lets the balloon take off by itself.
void InstallDebugFlight(engine::compose::Container& game);

}  // namespace app
