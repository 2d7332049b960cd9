#pragma once

#include "core/settings/IObjectsSettingBase.h"

namespace ecs {
class GameContext;
}

namespace game::world {

// As long as nobody shows a new player how to fill the burner, he finds in it what the way to the first oasis
// takes.
void PutFirstFuel(ecs::GameContext& game, const core::settings::IObjectsSettingBase& objects);

}  // namespace game::world
