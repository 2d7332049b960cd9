#pragma once

#include "ui/framework/UiView.h"

namespace ui::hud {

// What the player sees when he has died.
class GameEndedOnlyLabelView : public UiView {};
DESCRIBE_FIELDS(GameEndedOnlyLabelView)

}  // namespace ui::hud
