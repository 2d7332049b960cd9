#pragma once

#include <vector>

#include "game/world/IFxHelper.h"

namespace game::interaction {

// Hands over all sparks and sounds below an object, and what else shows only while it works. All are off
// then.
void InitFx(world::IFxHelper& fxHelper, const engine::scene::Object& root,
            const std::vector<engine::scene::Object*>& objects = {});

}  // namespace game::interaction
