#pragma once

#include "engine/compose/Container.h"

namespace engine::scene {
class Object;
}

namespace app {

void InstallBuildingPanel(engine::compose::Container& game, engine::scene::Object& canvas);

// The deck's grid, the constructors of what stands on it, and the search for a place to build.
void InstallBuilding(engine::compose::Container& game);

}  // namespace app
