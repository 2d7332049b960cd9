#pragma once

#include "engine/animation/Curve.h"
#include "engine/canvas/Group.h"
#include "engine/scene/Link.h"
#include "engine/tween/Tweens.h"

namespace ui::hud {

// A warning that nobody sees while there is enough, and that blinks the faster the less there is.
class HudIndicatorBlinkableView : public engine::scene::Script {
 public:
  explicit HudIndicatorBlinkableView(engine::tween::Tweens& tweens) : _tweens(tweens) {}

  engine::scene::Link<engine::canvas::Group> CanvasGroup;
  engine::animation::Curve BlinkCurve;  // seconds that it takes to come, and to go, by what is left
  float BlinkThreshold = 0;             // the part that is left when it begins

  void SetValue(float value, float maxValue);

 private:
  engine::tween::Tweens& _tweens;
  engine::tween::Tween _blinking;
};
DESCRIBE_FIELDS(HudIndicatorBlinkableView, CanvasGroup, BlinkCurve, BlinkThreshold)

}  // namespace ui::hud
