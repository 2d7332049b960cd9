#pragma once

#include "engine/compose/Container.h"

namespace app {

// The deck's grid, and who builds what on it.
void InstallBuilding(engine::compose::Container& game);

}  // namespace app
