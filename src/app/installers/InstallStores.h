#pragma once

#include "app/ResourceSubstitute.h"

namespace app {

// Settings that are kept on the device, and facts about this installation.
void InstallStores(engine::compose::Container& project, const ResourceSubstitute& substitutes);
// Further stores that each game scene has for itself.
void InstallGameStores(engine::compose::Container& game);

}  // namespace app
