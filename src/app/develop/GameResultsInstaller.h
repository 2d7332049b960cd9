#pragma once

#include "ecs/model/Contexts.h"
#include "engine/compose/Container.h"

namespace app::develop {

// The results of a match against others. With --debug there are buttons that let rewards fly.
void InstallGameResultsScene(engine::compose::Container& scene, ecs::Contexts& contexts);

}  // namespace app::develop
