/*
 * Declares the wheel, its pieces and the links to its buttons. LayOut has to fill Segments before
 * there is anything to see on the wheel, and OnCreated has to run before a reward can fly. The
 * view decides nothing about rewards: it is told an angle or a reward and calls back when the
 * animation is complete.
 */
#pragma once

#include <optional>

#include "core/services/IRandomProvider.h"
#include "engine/canvas/Button.h"
#include "engine/canvas/ImageView.h"
#include "ui/framework/UiTemplateCollection.h"
#include "ui/localization/LocalizationSetter.h"
#include "ui/rewards/RewardAnimation.h"

namespace ui::rewards {

// A piece of the wheel and what can be won there.
class SpinnerSegmentView : public UiView {
 public:
  // Its Amount is the piece's share of the circle, 0.125 with 8 rewards.
  Link<engine::canvas::ImageView> Wedge;
  Link<engine::canvas::TextView> TextAmount;
  // LayOut switches on exactly one of this and ImageExperience.
  Link<engine::scene::Object> ImageCoins;
  Link<engine::scene::Object> ImageExperience;
};
DESCRIBE_FIELDS(SpinnerSegmentView, Wedge, TextAmount, ImageCoins, ImageExperience)

// The wheel of rewards.
class SpinnerView : public UiView, public localization::ILocalizable {
 public:
  // Segments gets the parameter and not _panels, because it is declared earlier and so is
  // initialised before that member.
  SpinnerView(UiPanels& panels, engine::tween::Tweens& tweens, core::audio::IZxAudio& audio,
              core::IRandomProvider& random)
      : Segments(panels), _panels(panels), _tweens(tweens), _audio(audio), _random(random) {}

  Link<engine::scene::Object> Wheel;
  UiTemplateCollection<SpinnerSegmentView> Segments;
  Link<engine::canvas::Button> ButtonSpin;
  Link<engine::canvas::Button> ButtonFree;
  Link<engine::canvas::Button> ButtonSpinAgain;
  Link<engine::canvas::Button> ButtonWatchAndSpin;
  Link<engine::canvas::Button> ButtonNoThanks;
  Link<engine::canvas::Button> Close;
  Link<engine::canvas::TextView> TextTimer;

  // Done here and not in the constructor because the animation takes the view's Owner.
  void OnCreated() override { _animation.emplace(_panels, _tweens, _audio, Owner()); }

  // Pieces of one size, clockwise from the top.
  void LayOut(const std::vector<ecs::RewardVo>& rewards);
  void TurnTo(float angle);  // degrees, counter-clockwise
  // Clockwise by at least two whole turns, until it stands at the angle.
  void RunSpinAnimation(float angle, float seconds, std::function<void()> complete);
  // The initial amount is the number from which the counter starts; the preview passes what the
  // counter shows.
  void RunRewardAnimation(const ecs::RewardVo& reward, int initialAmount, RewardCounter counter,
                          std::function<void()> complete);

  // Covers the timer's text and the captions of three buttons.
  std::vector<localization::LocalizedText> LocalizedTexts() const override;

 private:
  UiPanels& _panels;
  engine::tween::Tweens& _tweens;
  core::audio::IZxAudio& _audio;
  core::IRandomProvider& _random;
  // Empty until OnCreated. RunRewardAnimation uses it without a check.
  std::optional<RewardAnimation> _animation;
  // The last angle given to TurnTo. It can lie far below 0 after a spin, such as -990 for a target
  // of 90.
  float _angle = 0;
};
DESCRIBE_FIELDS(SpinnerView, Wheel, Segments, ButtonSpin, ButtonFree, ButtonSpinAgain, ButtonWatchAndSpin,
                ButtonNoThanks, Close, TextTimer)

}  // namespace ui::rewards
