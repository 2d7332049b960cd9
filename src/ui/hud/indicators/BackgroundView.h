#pragma once

#include "ui/framework/UiView.h"

namespace ui::hud {

// The lowest panel of the head-up display.
class BackgroundView : public UiView {};
DESCRIBE_FIELDS(BackgroundView)

}  // namespace ui::hud
