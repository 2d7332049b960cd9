#pragma once

#include "app/ResourceSubstitute.h"

namespace app {

// Saving and loading the world, and beginning a new game.
void InstallSavedGame(engine::compose::Container& game, const ResourceSubstitute& substitutes);

}  // namespace app
