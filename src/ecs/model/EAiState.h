#pragma once

#include "engine/base/EnumNames.h"

namespace ecs {

// What an enemy is doing, as its view shows it.
ENUM(EAiState, None = 0, Appear = 1, Move = 2, Hide = 3, Idle = 4, Wait = 5, Attack = 6, Dead = 7)

}  // namespace ecs
