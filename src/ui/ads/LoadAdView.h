#pragma once

#include "engine/canvas/Button.h"
#include "engine/canvas/ImageView.h"
#include "engine/canvas/TextView.h"
#include "ui/framework/UiView.h"

namespace ui::ads {

class LoadAdView : public UiView {
 public:
  Link<engine::scene::Object> Break;    // shown for a short break, with the time left
  Link<engine::scene::Object> Loading;  // shown while an advert loads: its time is not known
  Link<engine::canvas::ImageView> Ring;
  Link<engine::canvas::TextView> SecondsLeft;
  Link<engine::canvas::Button> ButtonLeave;
};
DESCRIBE_FIELDS(LoadAdView, Break, Loading, Ring, SecondsLeft, ButtonLeave)

}  // namespace ui::ads
