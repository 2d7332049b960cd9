#pragma once

#include "ecs/model/Contexts.h"
#include "engine/compose/Container.h"

namespace app::develop {

// A window of buttons that load and show adverts.
void InstallAdsScene(engine::compose::Container& scene, ecs::Contexts& contexts);

}  // namespace app::develop
