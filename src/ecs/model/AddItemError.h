/*
 * Names the reasons why an item could not be added to a container.
 */
#pragma once

#include "engine/base/EnumNames.h"

namespace ecs {

ENUM(AddItemError, NoFreeSlots = 0)

}  // namespace ecs
