#pragma once

#include "engine/base/EnumNames.h"

namespace ecs {

// Actions that make noise and give experience.
ENUM(EPlayerAction, Move = 0, Collect = 1, Harvest = 2)

}  // namespace ecs
