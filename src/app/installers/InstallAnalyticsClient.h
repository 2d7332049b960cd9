#pragma once

#include "engine/compose/Container.h"

namespace app {

// The game's own analytics. It sends reports only to the address in the player's services.json, and none
// without it.
void InstallAnalyticsClient(engine::compose::Container& project);

}  // namespace app
