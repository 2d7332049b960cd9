#pragma once

#include "engine/canvas/Group.h"
#include "engine/canvas/TextView.h"
#include "engine/tween/Tweens.h"
#include "ui/framework/UiView.h"

namespace ui::log {

// A tip for the new player, with a box that is ticked when he has done what it says.
class NarrativeTipView : public UiView {
 public:
  using Action = std::function<void()>;

  static constexpr float FadeDuration = 0.3f;

  explicit NarrativeTipView(engine::tween::Tweens& tweens) : _tweens(tweens) {}

  Link<engine::scene::Object> CheckBoxBase;  // the frame of the box
  Link<engine::scene::Object> CheckBox;
  Link<engine::canvas::TextView> TutorialText;
  Link<engine::scene::Object> TutorialRoot;
  Link<engine::canvas::Group> CanvasGroup;

  void FadeIn(const std::string& text);
  void FadeOut(Action complete = {});
  void EnableCheckBox(Action complete);
  void ResetAnimation();  // jumps to the end of the running animation

 private:
  engine::tween::Tweens& _tweens;
};
DESCRIBE_FIELDS(NarrativeTipView, CheckBoxBase, CheckBox, TutorialText, TutorialRoot, CanvasGroup)

}  // namespace ui::log
