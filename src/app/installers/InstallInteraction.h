#pragma once

#include "engine/compose/Container.h"

namespace app {

// Finds what the player aims at.
void InstallInteraction(engine::compose::Container& game);

}  // namespace app
