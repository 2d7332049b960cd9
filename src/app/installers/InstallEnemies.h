#pragma once

#include "engine/compose/Container.h"

namespace app {

// What enemies think with and walk on, and the noise that they hear.
void InstallEnemies(engine::compose::Container& game);

}  // namespace app
