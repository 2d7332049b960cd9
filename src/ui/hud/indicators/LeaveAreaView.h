#pragma once

#include "engine/canvas/Group.h"
#include "engine/canvas/TextView.h"
#include "engine/tween/Tweens.h"
#include "ui/framework/UiView.h"

namespace ui::hud {

// How many seconds the player has to get back to his balloon.
class LeaveAreaView : public UiView {
 public:
  explicit LeaveAreaView(engine::tween::Tweens& tweens) : _tweens(tweens) {}

  Link<engine::canvas::Group> LeaveSafeAreaMessageGroup;
  Link<engine::canvas::TextView> LeaveSafeAreaSecondsText;

  using UiView::Show;
  void Show(int secondsBeforeDeath);  // and fades, unless it is said again a second later
  void Reset() { _fading.Kill(); }

 private:
  engine::tween::Tweens& _tweens;
  engine::tween::Tween _fading;
};
DESCRIBE_FIELDS(LeaveAreaView, LeaveSafeAreaMessageGroup, LeaveSafeAreaSecondsText)

}  // namespace ui::hud
