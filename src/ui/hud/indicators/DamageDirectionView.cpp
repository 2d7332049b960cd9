/*
 * Shows the arrow at full strength, waits, fades it out and then marks it as free for the next
 * hit.
 */
#include "ui/hud/indicators/DamageDirectionView.h"

#include "engine/canvas/Motions.h"

namespace ui::hud {

void DamageDirectionView::Invoke() {
  IsVisible = true;
  Image->Color.A = 1;
  engine::tween::Sequence hide;
  hide.Wait(HideDelayTime).Append(FadeTo(*Image, 0, HideTime)).OnComplete([this] { IsVisible = false; });
  _tweens.Play(hide);
}

}  // namespace ui::hud
