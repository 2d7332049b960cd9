/*
 * Adds a view type that behaves exactly like ObjectView.
 */
#pragma once

#include "game/interaction/ObjectView.h"

namespace game::world {

class MapGroundView : public interaction::ObjectView {};

}  // namespace game::world
