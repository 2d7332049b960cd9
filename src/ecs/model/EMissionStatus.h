#pragma once

#include "engine/base/EnumNames.h"

namespace ecs {

// A completed mission stays completed.
ENUM(EMissionStatus, Created = 0, Stopped = 1, Running = 2, Completed = 3)

}  // namespace ecs
