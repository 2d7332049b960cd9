#pragma once

#include "app/ResourceSubstitute.h"

namespace app {

// The player's profile, which is loaded or made when the project starts. Every change of it is announced.
void InstallProfile(engine::compose::Container& project, const ResourceSubstitute& substitutes);
// Names for opponents, and what a match against them is worth.
void InstallOpponents(engine::compose::Container& game);

}  // namespace app
