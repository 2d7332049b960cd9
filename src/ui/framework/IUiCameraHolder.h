#pragma once

#include "game/world/ICameraHolder.h"

namespace ui {

// The camera that looks at the canvas. It is a script of the canvas object.
class IUiCameraHolder : public game::world::ICameraHolder {};

}  // namespace ui
