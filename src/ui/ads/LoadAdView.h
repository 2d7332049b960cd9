#pragma once

#include "engine/canvas/Button.h"
#include "engine/canvas/ImageView.h"
#include "engine/canvas/TextView.h"
#include "ui/framework/UiView.h"

namespace ui::ads {

class LoadAdView : public UiView {
 public:
  Link<engine::canvas::ImageView> Ring;
  Link<engine::canvas::TextView> SecondsLeft;
  Link<engine::canvas::Button> ButtonLeave;
};
DESCRIBE_FIELDS(LoadAdView, Ring, SecondsLeft, ButtonLeave)

}  // namespace ui::ads
