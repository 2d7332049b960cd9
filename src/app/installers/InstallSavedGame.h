#pragma once

#include "app/ResourceSubstitute.h"

namespace app {

// What brings a player back to where he was, and what lets him begin anew.
void InstallSavedGame(engine::compose::Container& game, const ResourceSubstitute& substitutes);

}  // namespace app
