#pragma once

#include "engine/compose/Container.h"

namespace app {

// What becomes of things: rewards that are given, ghosts of what was picked up.
void InstallItems(engine::compose::Container& game);

}  // namespace app
