/*
 * Declares the parts that act before and after a turn of the wheel. SpinHandler asks the
 * controller for a turn, while the time and balance handlers react to a completed one and know
 * nothing of each other, as they meet only on the signal bus. SpinnerInitializer borrows those
 * two, prepares the spinner they depend on, and starts and stops them together.
 */
#pragma once

#include "core/ads/AdRequest.h"
#include "core/profile/IPlayerService.h"
#include "core/services/IntervalTimeManager.h"
#include "core/settings/RemoteSettingsService.h"
#include "engine/compose/Driven.h"
#include "engine/compose/SignalBus.h"
#include "engine/streams/Subscriptions.h"
#include "ui/rewards/ISpinnerController.h"
#include "ui/rewards/SpinnerService.h"

// What happens around the wheel of rewards. The initialiser starts these and ends them with the scene.
namespace ui::rewards {

// Turns the wheel after an advert. The game does not offer one for it yet.
class SpinHandler {
 public:
  SpinHandler(ISpinnerController& controller, core::settings::EAdType adType)
      : _controller(controller), _adType(adType) {}

  // Adverts of any other type are passed over, so one handler answers for a single type.
  void OnAdWatched(core::settings::EAdType adType) {
    if (adType == _adType) _controller.RunSpinAnimation(SpinType::Ads);
  }

 private:
  ISpinnerController& _controller;
  const core::settings::EAdType _adType;
};

// Counts down to the next free turn.
class SpinnerTimeHandler {
 public:
  // Takes over the timer. The other arguments are borrowed and must outlive the handler.
  SpinnerTimeHandler(ISpinnerService& spinner, ISpinnerController& controller,
                     const core::IDateTimeService& time, engine::compose::SignalBus& signals,
                     std::unique_ptr<core::IIntervalTimeManager> timer)
      : _spinner(spinner),
        _controller(controller),
        _time(time),
        _signals(signals),
        _timer(std::move(timer)) {}

  void Start();
  // Ends all three subscriptions at once, after which neither the timer nor a completed spin
  // reaches this handler.
  void Stop() { _heard.Clear(); }

 private:
  void OnSpinCompleted();

  ISpinnerService& _spinner;
  ISpinnerController& _controller;
  const core::IDateTimeService& _time;
  engine::compose::SignalBus& _signals;
  const std::unique_ptr<core::IIntervalTimeManager> _timer;
  // The callbacks in here use this object and its timer. As the last member it is destroyed first,
  // while the others still exist.
  engine::streams::Subscriptions _heard;
};

// Gives the player what the wheel has stopped at.
class SpinnerUpdatePlayerBalanceHandler {
 public:
  SpinnerUpdatePlayerBalanceHandler(core::profile::IPlayerService& player,
                                    engine::compose::SignalBus& signals)
      : _player(player), _signals(signals) {}

  // Assigns the one subscription that Stop ends.
  void Start();
  void Stop() { _heard.End(); }

 private:
  // Credits coins or experience according to the reward's type, marks them with the type of spin
  // they came from, and stores the player.
  void Give(const signals::SignalSpinCompleted& spin);

  core::profile::IPlayerService& _player;
  engine::compose::SignalBus& _signals;
  engine::Subscription _heard;
};

// Brings the stored spinner into a usable state before anything listens or counts.
class SpinnerInitializer : public engine::compose::IInitializable, public engine::compose::IDisposable {
 public:
  // Reading and the first save go through separate interfaces, and SpinnerService implements both.
  SpinnerInitializer(ISpinnerService& spinner, core::profile::IVoSave<SpinnerVo>& save,
                     const DefaultSpinnerVoFactory& factory,
                     const core::settings::RemoteSettingsService& remote, SpinnerTimeHandler& time,
                     SpinnerUpdatePlayerBalanceHandler& balance)
      : _spinner(spinner), _save(save), _factory(factory), _remote(remote), _time(time), _balance(balance) {}

  // Has to run before the time handler can deal with a completed spin.
  void Initialize() override;
  void Dispose() override;

 private:
  ISpinnerService& _spinner;
  // Needed only when there is no spinner yet; a changed threshold is written with StoreSpinner.
  core::profile::IVoSave<SpinnerVo>& _save;
  const DefaultSpinnerVoFactory& _factory;
  const core::settings::RemoteSettingsService& _remote;
  SpinnerTimeHandler& _time;
  SpinnerUpdatePlayerBalanceHandler& _balance;
};

}  // namespace ui::rewards
