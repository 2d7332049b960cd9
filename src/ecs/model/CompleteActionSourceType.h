#pragma once

#include "engine/base/EnumNames.h"

namespace ecs {

// How the player paid for an action that costs an advert or coins.
ENUM(CompleteActionSourceType, Ads = 0, Coins = 1)

}  // namespace ecs
