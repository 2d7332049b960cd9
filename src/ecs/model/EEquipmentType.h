#pragma once

#include "engine/base/EnumNames.h"

namespace ecs {

// Where on the body something is worn. One thing for each place.
ENUM(EEquipmentType, None = 0, Gloves = 1, Weapon = 2, Helmet = 3, Armor = 4, Pants = 5, Boots = 6)

}  // namespace ecs
