#pragma once

#include "engine/base/EnumNames.h"

namespace ecs {

// A quest stops while its oasis is out of reach, and runs again when the oasis comes back.
ENUM(EQuestStatus, Created = 0, Stopped = 1, Running = 2, Completed = 3)

}  // namespace ecs
