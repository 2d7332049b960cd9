#pragma once

#include "engine/base/EnumNames.h"

namespace ecs {

// What the player's hands are for just now: the world, a new building piece, or one that stands already.
ENUM(GameMode, Game = 0, Placement = 1, PreEditPlacement = 2, EditPlacement = 3)

}  // namespace ecs
