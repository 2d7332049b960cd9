#pragma once

#include <memory>

#include "analytics/ads/IAdManager.h"
#include "core/ads/IRewardVideoWrapper.h"
#include "engine/compose/SignalBus.h"
#include "engine/streams/Scheduler.h"
#include "engine/web/ConnectionChecker.h"

namespace analytics::ads {

// Follows one advert at a time, from loading to its end, and tells its outcome to the listener of the
// request.
//
// An advert that the network has loaded before one is asked for is kept, and shown at the first request.
class AbstractAdWrapper {
 public:
  using ChangeStateAction = std::function<void(core::EAdState newState, const core::AdRequest& request)>;

  AbstractAdWrapper(std::unique_ptr<IAdManager> adManager, engine::compose::SignalBus& signals,
                    engine::web::IConnectionChecker& connection, engine::streams::Scheduler& scheduler,
                    const engine::Clock& clock)
      : _adManager(std::move(adManager)),
        _signals(signals),
        _connection(connection),
        _scheduler(scheduler),
        _clock(clock) {}

  void Configure();
  void SetChangeStateAction(ChangeStateAction action) { _changeStateAction = std::move(action); }
  bool IsAdsForbidden() const { return _adManager->IsAdsForbidden(); }
  void RequestAllowAds(const core::AdRequest& request, std::function<void()> success) {
    _adManager->RequestAllow(request, std::move(success));
  }
  void PreloadOnly();

  bool IsLoaded(const core::AdRequest& request) { return _adManager->IsLoaded(request); }
  void Preload(const core::AdRequest& request) { InternalPreload(request, true); }
  void Show(const core::AdRequest& request);  // nothing happens when none is ready

 private:
  void InternalPreload(const core::AdRequest& request, bool showImmediately);
  void OnChangeState(core::EAdState state, const std::string& error, const core::AdResponse& response);
  void HandleStateChangeDelayedShow(core::EAdState state, const std::string& error);
  void HandleStateChangeImmediately(core::EAdState state, const std::string& error,
                                    const core::AdResponse& response);
  void Note(core::EAdState state);
  signals::SignalAd SignalFor(core::EAdState state, const core::AdResponse& response) const;
  void Tell(const signals::SignalAd& signal);
  void TellListener(core::IStateListener& listener, const signals::SignalAd& signal) const;

  const std::unique_ptr<IAdManager> _adManager;
  engine::compose::SignalBus& _signals;
  engine::web::IConnectionChecker& _connection;
  engine::streams::Scheduler& _scheduler;
  const engine::Clock& _clock;

  core::AdRequest _adRequest;  // the last one
  bool _isWaitPreload = false;
  bool _isLoaded = false;
  double _since = 0;  // when loading or showing began
  bool _receivedCompleted = false;
  bool _showImmediately = false;  // an advert was asked for and is still loading
  ChangeStateAction _changeStateAction;
  engine::Subscription _retry;
  engine::Subscription _asking;
};

class RewardVideoWrapper : public AbstractAdWrapper, public core::IRewardVideoWrapper {
 public:
  using AbstractAdWrapper::AbstractAdWrapper;
  void Configure() override { AbstractAdWrapper::Configure(); }
  void PreloadOnly() override { AbstractAdWrapper::PreloadOnly(); }
};

class InterstitialWrapper : public AbstractAdWrapper {
 public:
  using AbstractAdWrapper::AbstractAdWrapper;
};

}  // namespace analytics::ads
