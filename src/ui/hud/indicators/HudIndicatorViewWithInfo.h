#pragma once

#include <string>

#include "engine/canvas/ImageView.h"
#include "engine/canvas/TextView.h"
#include "engine/scene/Link.h"

namespace ui::hud {

// A bar with its numbers: 42 / 100.
class HudIndicatorViewWithInfo : public engine::scene::Script {
 public:
  engine::scene::Link<engine::canvas::ImageView> ImageProgress;
  engine::scene::Link<engine::canvas::TextView> TextValue;

  void SetValue(float value, float maxValue);

  static std::string GetText(float value);  // 2.5 is shown as 2, and 3.5 as 4
};
DESCRIBE_FIELDS(HudIndicatorViewWithInfo, ImageProgress, TextValue)

}  // namespace ui::hud
