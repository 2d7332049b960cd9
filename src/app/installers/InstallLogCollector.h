#pragma once

#include "engine/compose/Container.h"

namespace app {

// Sends errors, and what the diary and the adverts log, to the collector in the player's services.json.
// Without one nothing is sent.
void InstallLogCollector(engine::compose::Container& project);

}  // namespace app
