#pragma once

#include "engine/base/EnumNames.h"

namespace ecs {

// What the player does: nothing special, place a new piece of the building, or move one that stands.
ENUM(GameMode, Game = 0, Placement = 1, PreEditPlacement = 2, EditPlacement = 3)

}  // namespace ecs
