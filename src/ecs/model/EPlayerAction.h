#pragma once

#include "engine/base/EnumNames.h"

namespace ecs {

// What makes noise and teaches the player something.
ENUM(EPlayerAction, Move = 0, Collect = 1, Harvest = 2)

}  // namespace ecs
