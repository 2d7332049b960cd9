#pragma once

#include "engine/compose/Container.h"

namespace app {

// Binds the templates, so that their scripts get the services of this scene.
void InstallTemplates(engine::compose::Container& scene);

}  // namespace app
