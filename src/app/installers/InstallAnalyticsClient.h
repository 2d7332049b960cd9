#pragma once

#include "engine/compose/Container.h"

namespace app {

// The game's own analytics. The player's file of services says whom to tell; without that, nobody is told.
void InstallAnalyticsClient(engine::compose::Container& project);

}  // namespace app
