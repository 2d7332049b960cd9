#pragma once

#include "ecs/model/Contexts.h"
#include "engine/compose/Container.h"

namespace app::develop {

// The windows of the bag and of crafting, with random things in the bag.
void InstallUIDevelopScene(engine::compose::Container& scene, ecs::Contexts& contexts);

}  // namespace app::develop
