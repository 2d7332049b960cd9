#pragma once

#include "engine/compose/Container.h"
#include "engine/scene/ScriptCatalog.h"

namespace app {

void AddIndicatorScripts(engine::scene::ScriptCatalog& scripts);

// What tells the player how he is and what threatens him.
void InstallIndicators(engine::compose::Container& game, engine::scene::Object& canvas);

}  // namespace app
