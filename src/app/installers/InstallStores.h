#pragma once

#include "app/ResourceSubstitute.h"

namespace app {

// What the player's device keeps, and what is known of this installation.
void InstallStores(engine::compose::Container& project, const ResourceSubstitute& substitutes);
// What a running game needs of them besides.
void InstallGameStores(engine::compose::Container& game);

}  // namespace app
