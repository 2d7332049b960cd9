#pragma once

#include "engine/compose/Container.h"

namespace app {

// Announces calls of those services that have a proxy. The signal bus must be bound.
void InstallProxies(engine::compose::Container& project);
// Carries values from such calls to the listeners of a scene.
void InstallEventBus(engine::compose::Container& scene);

}  // namespace app
