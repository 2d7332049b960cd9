/*
 * Names the reasons why items can't be added to a container.
 */
#pragma once

#include "engine/base/EnumNames.h"

namespace game::items {

ENUM(AddItemError, NoFreeSlots = 0)

}  // namespace game::items
