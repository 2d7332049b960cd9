#pragma once

#include "engine/compose/Container.h"

namespace app {

// Containers and their prices, rewards, and the fading copies of picked-up things.
void InstallItems(engine::compose::Container& game);

}  // namespace app
