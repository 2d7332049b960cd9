#pragma once

#include <vector>

#include "game/world/IFxHelper.h"

namespace game::interaction {

// Collects all particles and sounds below an object and the given objects, and switches them off.
void InitFx(world::IFxHelper& fxHelper, const engine::scene::Object& root,
            const std::vector<engine::scene::Object*>& objects = {});

}  // namespace game::interaction
