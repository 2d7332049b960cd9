#pragma once

#include "engine/canvas/Button.h"
#include "engine/canvas/TextView.h"
#include "ui/framework/UiView.h"

namespace ui::hud {

// The button that leaves a container or a station.
class CloseView : public UiView {
 public:
  Link<engine::canvas::Button> ButtonClose;
  Link<engine::canvas::TextView> TextCaptionClose;
};
DESCRIBE_FIELDS(CloseView, ButtonClose, TextCaptionClose)

}  // namespace ui::hud
