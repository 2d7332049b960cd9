/*
 * Builds one sequence out of many small ones, one for each icon, and plays it as a whole. Run
 * works out the path and the amounts, Fly moves a single icon, and Swell makes the counter react
 * when it lands. The steps start 0.07 seconds apart and overlap, so several icons are in the air
 * at once.
 */
#include "ui/rewards/RewardAnimation.h"

#include <algorithm>

#include "engine/base/Errors.h"
#include "engine/base/NumberText.h"
#include "engine/canvas/Motions.h"

namespace ui::rewards {
namespace {

using engine::Vector3;
using engine::scene::Object;
using engine::tween::Ease;
using engine::tween::MoveTo;
using engine::tween::ScaleTo;
using engine::tween::Sequence;
using engine::tween::Tween;

constexpr float StepSeconds = 0.07f;

// Goes through world space, because the two objects may lie in different branches of the scene.
Vector3 MiddleOf(const Object& element, const Object& seenFrom) {
  const engine::Vector2 middle = element.Get<engine::canvas::Rectangle>()->Area().Center();
  return seenFrom.ToLocal(element.ToWorld({middle.X, middle.Y, 0}));
}

// The punches of neighbouring icons overlap, so each swell ends by setting the scale back to one.
// Otherwise the panel could stay a little too large or small.
Tween Swell(const RewardCounter& counter) {
  const engine::tween::Punch punch{.By = Vector3::One() * 0.3f, .Seconds = StepSeconds};
  return Sequence()
      .Append(PunchScale(*counter.Panel, punch))
      .Join(PunchScale(counter.Text->Owner(), punch))
      .Append(ScaleTo(*counter.Panel, Vector3::One(), StepSeconds))
      .Join(ScaleTo(counter.Text->Owner(), Vector3::One(), StepSeconds));
}

}  // namespace

void RewardAnimation::Run(const ecs::RewardVo& reward, const Object& from, const RewardCourse& course,
                          int initialAmount, RewardCounter counter, std::function<void(int)> gained,
                          std::function<void()> complete) {
  const bool isCoins = reward.RewardType == ecs::ERewardType::Coins;
  // Checked before an icon is taken, so a refused reward leaves nothing on the screen.
  if (!isCoins && reward.RewardType != ecs::ERewardType::Experience)
    throw engine::OutOfRangeError("rewardType");

  const Vector3 start = MiddleOf(from, _parent), end = MiddleOf(*counter.Panel, _parent);
  Sequence all;
  // The first icon carries 0. A reward of 3 sends four icons, which stand for 0, 1, 2 and 3.
  for (int i = 0; i <= std::min(reward.Amount, MostSteps); ++i) {
    RewardIcon& icon =
        isCoins ? static_cast<RewardIcon&>(_coins.GetFirstAvailable()) : _experience.GetFirstAvailable();
    icon.Visibility->Alpha = 0;
    icon.Show();
    // Amounts are running totals. For 100 on top of 50, icons 0 to 19 bring the counter to 50 up
    // to 69, and icon 20 sets it to 150.
    const int amount = i == MostSteps ? reward.Amount : i;
    Sequence step;
    step.Call([gained, amount] {
      if (gained) gained(amount);
    });
    step.Append(Fly(icon, start, start + (course.Offset ? course.Offset(i) : Vector3()), end, course));
    step.Call([this, &icon, isCoins, counter, total = initialAmount + amount] {
      icon.Hide();
      _audio.PlayFx(isCoins ? "AddCoin" : "AddExperience");
      counter.Text->SetText(engine::ToText(total));
    });
    if (i < MostSteps) step.Append(Swell(counter));
    // Placed by its index, not appended: icon 20 sets off at 1.4 seconds.
    all.Insert(static_cast<float>(i) * StepSeconds, step);
  }
  _tweens.Play(all.For(_parent).OnComplete(std::move(complete)));
}

Tween RewardAnimation::Fly(RewardIcon& icon, Vector3 from, Vector3 gathering, Vector3 to,
                           const RewardCourse& course) const {
  Object& object = icon.Owner();
  // Positions are local to the parent, as MiddleOf has given them.
  object.SetLocalPosition(from);
  object.SetLocalScale({});
  return Sequence()
      .Append(MoveTo(object, gathering, course.GatherSeconds).With(Ease::CubicOut()))
      .Join(FadeTo(*icon.Visibility, 1, 0.2f))
      .Join(ScaleTo(object, Vector3::One() * course.Size, 0.1f).With(Ease::BackOut()))
      .Append(MoveTo(object, to, 0.4f))
      .Join(ScaleTo(object, Vector3::One() * 0.4f, course.ShrinkSeconds))
      .Insert(0.4f, FadeTo(*icon.Visibility, 0, 0.2f));
}

}  // namespace ui::rewards
