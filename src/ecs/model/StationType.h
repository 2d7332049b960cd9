#pragma once

#include "engine/base/EnumNames.h"

namespace ecs {

// "Regular" is the one that the player carries along everywhere. Saves hold the numbers.
ENUM(StationType, None = 0, Regular = 1, Bonfire = 2, Workbench = 3, Furnace = 4, Smithy = 5, Smelter = 6,
     Chest = 7, Balloon = 8, FuelBurner = 9, ImprovedFurnace = 10)

}  // namespace ecs
