#pragma once

#include "ecs/model/Contexts.h"
#include "engine/compose/Container.h"

namespace app::develop {

// A floor, and beside it the preview of another one, which goes where the camera looks.
void InstallConstructionScene(engine::compose::Container& scene, ecs::Contexts& contexts);

}  // namespace app::develop
