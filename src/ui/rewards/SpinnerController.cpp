/*
 * Runs the wheel of rewards from the button to the counted reward. A click only fires SpinClick;
 * whoever listens calls RunSpinAnimation, which draws the reward first and then turns the wheel to
 * a matching angle. When it stands, Complete sends the reward to its counter and reports the turn.
 * _runSpinTime is set in between: it marks a turning wheel, blocks a second turn and keeps the
 * controls hidden.
 */
#include "ui/rewards/SpinnerController.h"

#include <algorithm>

#include "core/signals/WindowSignals.h"
#include "engine/base/Errors.h"
#include "engine/base/Format.h"
#include "engine/base/Log.h"
#include "engine/base/NumberText.h"

namespace ui::rewards {
namespace {

using engine::canvas::Button;

std::string Told(const ecs::RewardVo& reward) {
  return engine::Format("{0} {1}", reward.Amount, reward.RewardType);
}

}  // namespace

void SpinnerController::Initialize() {
  for (const auto* button :
       {&View.ButtonSpin, &View.ButtonFree, &View.ButtonSpinAgain, &View.ButtonWatchAndSpin})
    _heard.Add((*button)->Clicked().On([this] { _spinClick.Fire(); }));
  for (const auto* button : {&View.ButtonNoThanks, &View.Close})
    _heard.Add((*button)->Clicked().On([this] { _signals.Fire(signals::SignalBackWindow{}); }));
  _heard.Add(_signals.On<signals::SignalSpinnerFreeSpinTimeReady>([this](const auto&) { UpdateControls(); }));
  View.LayOut(_spinner.AllRewards());
}

// UpdateControls and HideControls switch only the buttons in this list, so a new button has to be
// added here as well.
std::vector<Button*> SpinnerController::Buttons() const {
  return {View.ButtonSpin.Get(),         View.ButtonFree.Get(),     View.ButtonSpinAgain.Get(),
          View.ButtonWatchAndSpin.Get(), View.ButtonNoThanks.Get(), View.Close.Get()};
}

void SpinnerController::OnShow() {
  // Reset before UpdateControls, which chooses by it between the buttons for a first and a further
  // turn.
  _hasSpun = false;
  UpdateControls();
  View.TurnTo(_random.Range(0.0f, 360.0f));
}

void SpinnerController::OnHide() {
  engine::LogInfo("[SpinnerController] Spinner hide");
}

void SpinnerController::UpdateControls() {
  if (_runSpinTime) return;  // they come back when the wheel stands
  const bool isFree = _spinner.CanFreeSpin();
  engine::LogInfo("[SpinnerController] Update controls, free spin: " + engine::ToText(isFree));
  // Without a free turn the player gets ButtonWatchAndSpin at first, and ButtonSpinAgain once the
  // wheel has turned since the window was shown.
  const std::vector<Button*> seen =
      isFree ? std::vector{View.ButtonSpin.Get(), View.Close.Get()}
             : std::vector{_hasSpun ? View.ButtonSpinAgain.Get() : View.ButtonWatchAndSpin.Get(),
                           View.ButtonNoThanks.Get(), View.Close.Get()};
  for (Button* button : Buttons()) button->Owner().SetActive(std::ranges::count(seen, button) > 0);
  View.TextTimer->Owner().SetActive(!isFree);
}

void SpinnerController::HideControls() {
  for (Button* button : Buttons()) button->Owner().SetActive(false);
  View.TextTimer->Owner().SetActive(false);
}

void SpinnerController::SetNextFreeSpinRemainInterval(engine::TimeSpan interval) {
  // Minutes are not cut at 60: an interval of 3725 seconds reads "62:05".
  const auto minutes = static_cast<int>(interval.TotalSeconds() / 60);  // a server may set more than an hour
  View.TextTimer->SetText(localization::LocalizationSetter::CreateLocalizationPattern(
      {engine::Format("{0:00}:{1:00}", minutes, interval.Seconds())}));
}

void SpinnerController::RunSpinAnimation(SpinType spinType) {
  if (_runSpinTime) throw engine::Error("[SpinnerController] The wheel turns already");
  // The reward is settled here. The animation only leads to it and has no say in the result.
  const ecs::RewardVo reward = _spinner.Spin();
  _runSpinTime = _time.UtcNow();
  engine::LogInfo("[SpinnerController] Start running spin animation, expected reward: " + Told(reward));
  HideControls();
  View.RunSpinAnimation(AngleOf(reward), _random.Range(3.0f, 5.0f),
                        [this, reward, spinType] { Complete(reward, spinType); });
}

// Somewhere in one of its pieces, but not close to the edge.
float SpinnerController::AngleOf(const ecs::RewardVo& reward) {
  const auto& rewards = _spinner.AllRewards();
  std::vector<int> pieces;
  for (int i = 0; i < static_cast<int>(rewards.size()); ++i)
    if (rewards[i] == reward) pieces.push_back(i);
  // The wheel still turns, to angle 0, and the player still gets the reward that was drawn.
  if (pieces.empty()) {
    engine::LogError("[SpinnerController] reward " + Told(reward) + " not found in _rewardsAngle dictionary");
    return 0;
  }
  // The same reward may lie on several pieces, and one of them is picked. The upper end of the
  // range is not included, so the index stays valid.
  const int piece = pieces[_random.Range(0, static_cast<int>(pieces.size()))];
  // With 8 rewards a piece has 45 degrees and the edge is 5, so piece 2, from 90 to 135, gives an
  // angle between 95 and 130. With 40 rewards a piece has only 9 degrees and the edge shrinks to
  // 2.25.
  const float size = 360.0f / static_cast<float>(rewards.size()), edge = std::min(5.0f, size / 4);
  return static_cast<float>(piece + 1) * size - _random.Range(edge, size - edge);
}

void SpinnerController::Complete(const ecs::RewardVo& reward, SpinType spinType) {
  engine::LogInfo("[SpinnerController] spin animation completed, reward: " + Told(reward));
  if (!_runSpinTime) throw engine::Error("Spin animation completed but runSpinTime has not been assigned");
  // Emptied before the reward flies, because UpdateControls returns at once while a start time is
  // set and the buttons would stay hidden.
  const double seconds = (_time.UtcNow() - *std::exchange(_runSpinTime, {})).TotalSeconds();
  _hasSpun = true;
  const auto fly = [&](int initialAmount, const RewardCounter& counter) {
    // The buttons come back only when the flight reports its end.
    View.RunRewardAnimation(reward, initialAmount, counter, [this] { UpdateControls(); });
  };
  switch (reward.RewardType) {
    case ecs::ERewardType::Coins:
      fly(_player.Coins(), _coins.Counter());
      break;
    case ecs::ERewardType::Experience:
      fly(_player.Experience(), _experience.Counter());
      _experienceBar.RunAddExperienceAnimation(reward.Amount);
      break;
    default:
      throw engine::OutOfRangeError("RewardType");
  }
  // Sent right after the flight is asked for, not from its callback. The seconds cover the turn of
  // the wheel alone.
  _signals.Fire(signals::SignalSpinCompleted{reward.RewardType, reward.Amount, spinType, seconds});
}

}  // namespace ui::rewards
