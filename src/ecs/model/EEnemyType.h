#pragma once

#include "engine/base/EnumNames.h"

namespace ecs {

// The names are also those of the templates. There is no 0.
ENUM(EEnemyType, Seeker = 1, Beetle = 2)

}  // namespace ecs
