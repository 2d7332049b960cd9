#pragma once

#include "ecs/model/Contexts.h"
#include "engine/compose/Container.h"

namespace app::develop {

// Three notifications in a row.
void InstallNotificationTestScene(engine::compose::Container& scene, ecs::Contexts& contexts);

}  // namespace app::develop
