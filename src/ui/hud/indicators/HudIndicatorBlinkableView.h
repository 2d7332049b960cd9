#pragma once

#include "engine/animation/Curve.h"
#include "engine/canvas/Group.h"
#include "engine/scene/Link.h"
#include "engine/tween/Tweens.h"

namespace ui::hud {

// A warning that is hidden while there is enough. Below the threshold it blinks, faster the less is left.
class HudIndicatorBlinkableView : public engine::scene::Script {
 public:
  explicit HudIndicatorBlinkableView(engine::tween::Tweens& tweens) : _tweens(tweens) {}

  engine::scene::Link<engine::canvas::Group> CanvasGroup;
  engine::animation::Curve BlinkCurve;  // seconds of each fade, by the part that is left
  float BlinkThreshold = 0;             // the part that is left when it begins to blink

  void SetValue(float value, float maxValue);

 private:
  engine::tween::Tweens& _tweens;
  engine::tween::Tween _blinking;
};
DESCRIBE_FIELDS(HudIndicatorBlinkableView, CanvasGroup, BlinkCurve, BlinkThreshold)

}  // namespace ui::hud
