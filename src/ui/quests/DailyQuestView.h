#pragma once

#include "engine/canvas/Button.h"
#include "engine/canvas/ImageView.h"
#include "engine/canvas/Slider.h"
#include "engine/canvas/TextView.h"
#include "engine/tween/Tweens.h"
#include "ui/framework/UiView.h"

namespace ui::quests {

// The quest of the day. It slides in from the left, and out again until only its button can be seen.
class DailyQuestView : public UiView {
 public:
  static constexpr float DURATION_S = 0.7f;

  explicit DailyQuestView(engine::tween::Tweens& tweens) : _tweens(tweens) {}

  Link<engine::canvas::TextView> Title;
  Link<engine::canvas::TextView> Desription;
  Link<engine::canvas::Slider> SliderProgress;
  Link<engine::canvas::TextView> TextProgress;
  Link<engine::canvas::TextView> SmallTextProgress;  // on the button that can always be seen
  Link<engine::scene::Object> RewardDuringProgressRoot;
  Link<engine::canvas::TextView> RewardDuringProgress;
  Link<engine::canvas::Button> Complete;
  Link<engine::canvas::Button> Claim;  // quests are claimed by themselves, so these two stay hidden
  Link<engine::canvas::Button> ClaimX2;
  Link<engine::canvas::Button> ShowHideButton;
  Link<engine::canvas::Rectangle> RootRect;  // what slides
  Link<engine::canvas::ImageView> ImageArrow;
  Link<engine::canvas::TextView> RefreshTimer;

  int QuestIndex = -1;  // none
  bool Collapsed = false;

  void Expand() { Slide(false); }
  void Collapse() { Slide(true); }
  // The function is called once the panel is out, also when the player has pressed its button meanwhile.
  void Collapse(std::function<void()> complete) {
    _whenOut = std::move(complete);
    Collapse();
  }
  void CollapseAtOnce();

 private:
  void Slide(bool out);
  void SetCollapsed(bool collapsed);

  engine::tween::Tweens& _tweens;
  engine::tween::Tween _sliding;
  std::function<void()> _whenOut;
};
DESCRIBE_FIELDS(DailyQuestView, Title, Desription, SliderProgress, TextProgress, SmallTextProgress,
                RewardDuringProgressRoot, RewardDuringProgress, Complete, Claim, ClaimX2, ShowHideButton,
                RootRect, ImageArrow, RefreshTimer)

}  // namespace ui::quests
