/*
 * Builds the wheel from a list of rewards, turns it and sends rewards flying to a counter. LayOut
 * makes one segment for each reward, and TurnTo is the single place that moves the wheel and
 * remembers its angle. RunSpinAnimation starts from that angle and calls TurnTo on its way. The
 * flight of a reward is left to RewardAnimation, which gets only the shape of the heap from here.
 */
#include "ui/rewards/SpinnerView.h"

#include <cmath>

#include "engine/base/NumberText.h"
#include "engine/tween/Motions.h"

namespace ui::rewards {

using engine::Quaternion;

void SpinnerView::LayOut(const std::vector<ecs::RewardVo>& rewards) {
  const float size = 360.0f / static_cast<float>(rewards.size());
  Segments.Clear();
  for (const ecs::RewardVo& reward : rewards) {
    // Count does not include the new piece yet, hence the 1. With 8 rewards a piece has 45 degrees
    // and the first one ends at 45.
    const float end = static_cast<float>(Segments.Count() + 1) * size;
    SpinnerSegmentView& segment = Segments.Create();
    // Points the segment at the middle of its piece, clockwise being negative: -22.5 for the first
    // of 8, -67.5 for the second.
    segment.Owner().SetLocalRotation(Quaternion::Euler(0, 0, size / 2 - end));
    segment.Wedge->Amount = 1 / static_cast<float>(rewards.size());
    // Turns the wedge back by half a piece, so that it begins at the piece's edge: -22.5 + 22.5 =
    // 0 for the first of 8.
    segment.Wedge->Owner().SetLocalRotation(Quaternion::Euler(0, 0, size / 2));
    // The new piece is counted by now, so the second, fourth and so on are fainter, which sets
    // neighbours apart.
    if (Segments.Count() % 2 == 0) segment.Wedge->Color.A *= 0.6f;
    segment.TextAmount->SetText(engine::ToText(reward.Amount));
    // Everything that is not coins gets the picture for experience.
    const bool isCoins = reward.RewardType == ecs::ERewardType::Coins;
    segment.ImageCoins->SetActive(isCoins);
    segment.ImageExperience->SetActive(!isCoins);
  }
}

void SpinnerView::TurnTo(float angle) {
  // Kept as given, without bringing it into one turn; RunSpinAnimation does that when it needs a
  // start.
  _angle = angle;
  Wheel->SetLocalRotation(Quaternion::Euler(0, 0, angle));
}

void SpinnerView::RunSpinAnimation(float angle, float seconds, std::function<void()> complete) {
  // Taken off the target so that the wheel runs backwards through 0. A spin to 45 ends at -1035;
  // the next one brings that back to 45 and, for a target of 90, runs to -990, which is 1035
  // degrees clockwise.
  constexpr float wholeTurns = 3 * 360;
  // After an earlier spin the angle is below 0.
  const float from = std::fmod(std::fmod(_angle, 360.0f) + 360, 360.0f), to = angle - wholeTurns;
  _tweens.Play(
      engine::tween::Change(seconds, [this, from, to](float way) { TurnTo(from + (to - from) * way); })
          .For(*Wheel)
          .OnComplete(std::move(complete)));
}

void SpinnerView::RunRewardAnimation(const ecs::RewardVo& reward, int initialAmount, RewardCounter counter,
                                     std::function<void()> complete) {
  // They gather in a spiral that opens to all sides.
  constexpr float turn = 1.618f, step = 0.6180469f;
  // A random start within a full circle in radians, so that the heap does not look the same each
  // time.
  const float first = _random.Range(0.0f, 6.2831853f);
  // Copies the start angle, so the function stays valid after this method has returned.
  const auto offset = [first](int index) {
    const auto i = static_cast<float>(index);
    // The radius is 10 for the first, about 3.8 for the second and about -2.4 for the third. A
    // negative one lands on the opposite side, and from there on the distance grows.
    const float angle = first + turn * i, radius = 10 * (1 - step * i);
    return engine::Vector3{radius * std::cos(angle), radius * std::sin(angle), 0};
  };
  _animation->Run(reward, *Wheel, {.GatherSeconds = 0.2f, .Size = 1, .ShrinkSeconds = 0.5f, .Offset = offset},
                  initialAmount, counter, {}, std::move(complete));
}

std::vector<localization::LocalizedText> SpinnerView::LocalizedTexts() const {
  // Looks for the text on the button's own object, so the buttons listed below need a TextView
  // there.
  const auto caption = [](const Link<engine::canvas::Button>& button) {
    return button->Owner().Get<engine::canvas::TextView>();
  };
  return {{TextTimer.Get(), "Spinner.Text.TillFreeTimer", true},
          {caption(ButtonNoThanks), "Spinner.Button.NoThanks"},
          {caption(ButtonSpin), "Spinner.Button.Spin"},
          {caption(ButtonSpinAgain), "Spinner.Button.SpinAgain"}};
}

}  // namespace ui::rewards
