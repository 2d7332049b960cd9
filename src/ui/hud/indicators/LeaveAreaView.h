#pragma once

#include "engine/canvas/Group.h"
#include "engine/canvas/TextView.h"
#include "engine/tween/Tweens.h"
#include "ui/framework/UiView.h"

namespace ui::hud {

// Warns the player who is too far from his balloon, with the seconds left to return.
class LeaveAreaView : public UiView {
 public:
  explicit LeaveAreaView(engine::tween::Tweens& tweens) : _tweens(tweens) {}

  Link<engine::canvas::Group> LeaveSafeAreaMessageGroup;
  Link<engine::canvas::TextView> LeaveSafeAreaSecondsText;

  using UiView::Show;
  void Show(int secondsBeforeDeath);  // fades out unless it is called again within a second
  void Reset() { _fading.Kill(); }

 private:
  engine::tween::Tweens& _tweens;
  engine::tween::Tween _fading;
};
DESCRIBE_FIELDS(LeaveAreaView, LeaveSafeAreaMessageGroup, LeaveSafeAreaSecondsText)

}  // namespace ui::hud
