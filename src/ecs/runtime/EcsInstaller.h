#pragma once

#include <string>

#include "ecs/runtime/SystemCatalog.h"

namespace ecs {

class Contexts;

// Binds the worlds, all systems, the change events, the cleaners and the main loop: the last part of the game
// scene's composition.
void InstallEcs(engine::compose::Container& scene, Contexts& contexts, const SystemCatalog& systems,
                std::string name);

}  // namespace ecs
