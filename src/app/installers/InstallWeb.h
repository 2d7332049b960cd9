#pragma once

#include "engine/compose/Container.h"

namespace app {

// Services that use the network. They only ask the addresses in the player's file of services; without
// that file they ask none.
void InstallWeb(engine::compose::Container& project);

}  // namespace app
