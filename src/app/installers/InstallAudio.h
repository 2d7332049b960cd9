#pragma once

#include "engine/compose/Container.h"

namespace app {

// Music and sounds of a scene, which begin as the player has set them.
void InstallAudio(engine::compose::Container& scene);

}  // namespace app
