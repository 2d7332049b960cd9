#pragma once

#include "engine/compose/Container.h"

namespace app {

// The texts of a scene's panels in the player's language.
void InstallLocalization(engine::compose::Container& scene);

}  // namespace app
