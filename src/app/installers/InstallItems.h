#pragma once

#include "engine/compose/Container.h"

namespace app {

// What becomes of things: who keeps them, what more room costs, rewards, ghosts of what was picked up.
void InstallItems(engine::compose::Container& game);

}  // namespace app
