#pragma once

#include "engine/compose/Container.h"

namespace engine::scene {
class Object;
}

namespace app {

void InstallBuildingPanel(engine::compose::Container& game, engine::scene::Object& canvas);

// The deck's grid, who builds what on it, and how the player finds a place for it.
void InstallBuilding(engine::compose::Container& game);

}  // namespace app
