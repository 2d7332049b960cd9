#pragma once

#include "engine/compose/Container.h"
#include "engine/scene/ScriptCatalog.h"

namespace app {

void AddIndicatorScripts(engine::scene::ScriptCatalog& scripts);

// The panels for health, hunger, fuel, noise and danger.
void InstallIndicators(engine::compose::Container& game, engine::scene::Object& canvas);

}  // namespace app
