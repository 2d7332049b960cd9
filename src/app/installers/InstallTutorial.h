/*
 * Declares the installer of the tutorial for a game's container.
 */
#pragma once

#include "app/ResourceSubstitute.h"

namespace app {

void InstallTutorial(engine::compose::Container& game, const ResourceSubstitute& substitutes);

}  // namespace app
