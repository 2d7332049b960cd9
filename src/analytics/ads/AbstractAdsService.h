/*
 * Declares the flow of showing an advert, shared by the rewarded and the interstitial service. The
 * base class holds the state of one request at a time and works on a wrapper, a window controller,
 * a connection checker, signals and a scheduler that it keeps by reference, so they must outlive
 * it. The two subclasses only fix the wrapper's type and the name in the log.
 */
#pragma once

#include "analytics/ads/AbstractAdWrapper.h"
#include "core/ads/IAdsService.h"
#include "core/ads/ILoadAdController.h"
#include "engine/compose/Driven.h"

namespace analytics::ads {

// Shows an advert on request: asks for consent, shows a window while it loads, and tells the player when none
// comes in time.
class AbstractAdsService : public virtual core::IAdsService, public engine::compose::IInitializable {
 public:
  // Must run before the first Show, or no state change of the wrapper reaches HandleChangeState.
  void Initialize() override;

  bool IsLoaded(const core::AdRequest& request) override { return _adWrapper.IsLoaded(request); }
  void Preload(const core::AdRequest& request) override { _adWrapper.Preload(request); }
  void Show(const core::AdRequest& request) override;

 protected:
  AbstractAdsService(std::string_view name, AbstractAdWrapper& adWrapper,
                     core::ILoadAdController& loadAdController, engine::web::IConnectionChecker& connection,
                     engine::compose::SignalBus& signals, engine::streams::Scheduler& scheduler,
                     float adResponseLimitTime)
      : _name(name),
        _adResponseLimitTime(adResponseLimitTime),
        _adWrapper(adWrapper),
        _loadAdController(loadAdController),
        _connection(connection),
        _signals(signals),
        _scheduler(scheduler) {}

 private:
  // Runs at once when adverts are allowed, otherwise as the callback of RequestAllowAds, so
  // neither the window nor the limit starts before that.
  void InternalShow(const core::AdRequest& request);
  // Ignores Preload, shows the advert on Loaded, and takes other states as the end of the wait,
  // with an alert on Fail and FailToPlay.
  void HandleChangeState(core::EAdState state, const core::AdRequest& request);
  // Ends the connection question and the wrapper's waiting in either case, but closes the window
  // and alerts only if the window was still waiting.
  void OnResponseLimit();
  // Acts only while the limit timer is live. Ending the question first keeps a late answer from
  // starting a preload.
  void Leave();
  void Log(std::string_view text) const;

  const std::string _name;  // for the log
  // Counted in real time from InternalShow, so the connection check and the loading share it.
  const float _adResponseLimitTime;
  AbstractAdWrapper& _adWrapper;
  core::ILoadAdController& _loadAdController;
  engine::web::IConnectionChecker& _connection;
  engine::compose::SignalBus& _signals;
  engine::streams::Scheduler& _scheduler;
  core::AdRequest _request;                    // the last one
  engine::Subscription _adResponseLimitTimer;  // until the advert opens, or the request has its outcome
  engine::Subscription _asking;
  engine::Subscription _leaving;
};

class RewardVideoService : public AbstractAdsService, public core::IRewardVideoService {
 public:
  RewardVideoService(RewardVideoWrapper& adWrapper, core::ILoadAdController& loadAdController,
                     engine::web::IConnectionChecker& connection, engine::compose::SignalBus& signals,
                     engine::streams::Scheduler& scheduler, float adResponseLimitTime)
      : AbstractAdsService("RewardVideoService", adWrapper, loadAdController, connection, signals, scheduler,
                           adResponseLimitTime) {}
};

class InterstitialService : public AbstractAdsService, public core::IInterstitialService {
 public:
  InterstitialService(InterstitialWrapper& adWrapper, core::ILoadAdController& loadAdController,
                      engine::web::IConnectionChecker& connection, engine::compose::SignalBus& signals,
                      engine::streams::Scheduler& scheduler, float adResponseLimitTime)
      : AbstractAdsService("InterstitialService", adWrapper, loadAdController, connection, signals, scheduler,
                           adResponseLimitTime) {}
};

}  // namespace analytics::ads
