#pragma once

#include "engine/base/EnumNames.h"

namespace ecs {

// How much of the diary's rewards the player may collect.
ENUM(EDiaryType, Regular = 0, Full = 1, FullExtended = 2)

}  // namespace ecs
