#pragma once

#include "engine/compose/Container.h"

namespace app {

// What reaches outside of the game. Whom it may ask there, the player's own file of services says; without
// that it asks nobody.
void InstallWeb(engine::compose::Container& project);

}  // namespace app
