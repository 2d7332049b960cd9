/*
 * Shows the seconds left at full strength and then lets the message fade.
 */
#include "ui/hud/indicators/LeaveAreaView.h"

#include "engine/base/NumberText.h"
#include "engine/canvas/Motions.h"

namespace ui::hud {

void LeaveAreaView::Show(int secondsBeforeDeath) {
  LeaveSafeAreaSecondsText->SetText(engine::ToText(secondsBeforeDeath));
  LeaveSafeAreaMessageGroup->Alpha = 1;
  _fading.Kill();
  engine::tween::Sequence fade;
  // One second in full and 1.5 of fading, so the message is gone after 2.5 seconds.
  fade.Wait(1).Append(FadeTo(*LeaveSafeAreaMessageGroup, 0, 1.5f));
  _fading = _tweens.Play(fade);
}

}  // namespace ui::hud
