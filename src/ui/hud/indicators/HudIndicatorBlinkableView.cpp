/*
 * Hides the warning or lets it blink without end, depending on the part that is left.
 */
#include "ui/hud/indicators/HudIndicatorBlinkableView.h"

#include "engine/canvas/Motions.h"

namespace ui::hud {

void HudIndicatorBlinkableView::SetValue(float value, float maxValue) {
  _blinking.Kill();
  const float left = value / maxValue;
  // With a threshold of 0.25, 30 of 100 stays hidden, while exactly 25 of 100 already blinks.
  if (left > BlinkThreshold) {
    CanvasGroup->Alpha = 0;
    return;
  }
  const float seconds = BlinkCurve.At(left);
  engine::tween::Sequence blink;
  blink.Append(FadeTo(*CanvasGroup, 1, seconds)).Append(FadeTo(*CanvasGroup, 0, seconds)).Forever();
  _blinking = _tweens.Play(blink);
}

}  // namespace ui::hud
