#pragma once

#include "ui/framework/UiView.h"

namespace ui::hud {

// Lies behind all that stands on the world.
class BackgroundView : public UiView {};
DESCRIBE_FIELDS(BackgroundView)

}  // namespace ui::hud
