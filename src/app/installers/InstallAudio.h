#pragma once

#include "engine/compose/Container.h"

namespace app {

// Music and sounds of a scene, which begin as the player has set them.
void InstallAudio(engine::compose::Container& scene);

// Clicks of buttons. They need the panels, so these have to be installed first.
void InstallClicks(engine::compose::Container& scene);

}  // namespace app
