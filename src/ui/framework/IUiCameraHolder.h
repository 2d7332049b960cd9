#pragma once

#include "game/world/ICameraHolder.h"

namespace ui {

// The camera that the canvas is seen with. It stands on the canvas itself.
class IUiCameraHolder : public game::world::ICameraHolder {};

}  // namespace ui
