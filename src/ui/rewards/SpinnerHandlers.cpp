/*
 * Keeps the countdown, the player's balance and the stored spinner in step with the wheel. The
 * initialiser makes sure that a spinner exists, applies the remote threshold and only then starts
 * the two handlers. Both listen for SignalSpinCompleted: one stores the time of the spin and
 * restarts the timer, the other credits the reward and stores the player.
 */
#include "ui/rewards/SpinnerHandlers.h"

#include "engine/base/Durations.h"
#include "engine/base/Errors.h"
#include "engine/base/Log.h"

namespace ui::rewards {

// The listeners are added before the timer starts, so that they hear it from its first update.
void SpinnerTimeHandler::Start() {
  _heard.Add(_signals.On<signals::SignalSpinCompleted>([this](const auto&) { OnSpinCompleted(); }));
  _heard.Add(_timer->RemainTimeUpdated().On([this](engine::TimeSpan left) {
    _controller.SetNextFreeSpinRemainInterval(left);
    _signals.Fire(signals::SignalSpinnerRemainTimeUpdated{left});
  }));
  _heard.Add(_timer->Elapsed().On([this] {
    engine::LogInfo("[SpinnerTimeHandler] Free spin ready");
    _signals.Fire(signals::SignalSpinnerFreeSpinTimeReady{});
  }));
  const auto interval = _spinner.IntervalToNextFreeSpin();
  engine::LogInfo("[SpinnerTimeHandler] intervalToNextFreeSpin: " +
                  (interval ? engine::TimeSpanToString(*interval) : ""));
  // Without an interval a free spin is ready already, so the timer stays still and no ready signal
  // is fired from here.
  if (interval) _timer->StartTimer(*interval);
}

// Runs after a spin of either type, so one paid for with an advert restarts the wait as well. It
// needs a spinner to exist, which the initialiser sees to before Start.
void SpinnerTimeHandler::OnSpinCompleted() {
  SpinnerVo& spinner = *_spinner.GetSpinner();
  spinner.SetLastSpinUtcTime(_time.UtcNow());
  _spinner.StoreSpinner();
  const engine::TimeSpan threshold = spinner.FreeSpinThreshold();
  engine::LogInfo("[SpinnerTimeHandler] Spin completed, next free spin in " +
                  engine::TimeSpanToString(threshold));
  _controller.SetNextFreeSpinRemainInterval(threshold);
  _timer->StartTimer(threshold);
}

void SpinnerUpdatePlayerBalanceHandler::Start() {
  _heard = _signals.On<signals::SignalSpinCompleted>([this](const auto& spin) { Give(spin); });
}

void SpinnerUpdatePlayerBalanceHandler::Give(const signals::SignalSpinCompleted& spin) {
  using namespace core::profile;
  // Every type other than Free is booked as a spin for a video advert.
  const auto from =
      spin.SpinType == SpinType::Free ? EResourceItemId::SpinnerFree : EResourceItemId::SpinnerVideoAds;
  switch (spin.RewardType) {
    case ecs::ERewardType::Coins:
      _player.AddCoins(spin.Amount, EResourceItemType::Reward, from);
      break;
    case ecs::ERewardType::Experience:
      _player.AddExperience(spin.Amount, EResourceItemType::Reward, from);
      break;
    default:
      // Leaves before StorePlayer, so an unknown type stores nothing.
      throw engine::OutOfRangeError("RewardType");
  }
  _player.StorePlayer();
}

void SpinnerInitializer::Initialize() {
  // Must come first, because the lines below use the spinner without checking for null.
  if (!_spinner.GetSpinner()) _save.Save(_factory.Create());
  constexpr int MostMinutes = 7 * 24 * 60;
  const std::optional<int> minutes = _remote.GetModel<int>("freeSpinThresholdMin");
  // The limit is 10080 minutes, a week. 0 is accepted and means no wait, while -1 or 10081 is
  // ignored and the stored threshold stays.
  if (minutes && *minutes >= 0 && *minutes <= MostMinutes) {
    _spinner.GetSpinner()->SetFreeSpinThreshold(engine::TimeSpan::FromMinutes(*minutes));
    _spinner.StoreSpinner();
  }
  engine::LogInfo("[SpinnerInitializer] spinner: " + _spinner.GetSpinner()->ToText());
  // Started after the threshold is set, since the first interval is worked out from it.
  _time.Start();
  _balance.Start();
}

void SpinnerInitializer::Dispose() {
  _time.Stop();
  _balance.Stop();
}

}  // namespace ui::rewards
