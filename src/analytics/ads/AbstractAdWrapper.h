#pragma once

#include <memory>

#include "analytics/ads/IAdManager.h"
#include "core/ads/IRewardVideoWrapper.h"
#include "engine/compose/SignalBus.h"
#include "engine/streams/Scheduler.h"
#include "engine/streams/Subscriptions.h"
#include "engine/web/ConnectionChecker.h"

namespace analytics::ads {

// Follows one request at a time from the question to its outcome, and tells both to the listener of the
// request. The outcome is the first of Complete, Close, Fail, FailToPlay and Forbidden.
//
// All other reports of the network only say whether it has an advert. One that was loaded before the player
// asks for it is shown at once.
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
  void RequestAllowAds(const core::AdRequest& request, std::function<void()> success);
  void PreloadOnly();

  bool IsLoaded(const core::AdRequest& request);
  void Preload(const core::AdRequest& request);
  void Show(const core::AdRequest& request);  // nothing happens when none is ready

  bool IsLoading() const { return _asked && !_asked->IsShown; }  // one that was asked for
  std::optional<float> WaitingTime() const { return _adManager->WaitingTime(); }
  // The player waits no longer, and nothing more is told of the request. False when its advert comes all the
  // same, with an outcome.
  bool StopWaiting();
  // The player has left before the advert came, which counts as closing it.
  void Leave(const core::AdRequest& request);

 private:
  struct Asked {
    core::AdRequest Request;
    double Since = 0;  // when it was asked for, or when loading or showing began
    bool IsShown = false;
    bool IsComplete = false;
  };
  enum class Advert { None, Loading, Ready };

  void InternalPreload(const core::AdRequest& request, bool showImmediately);
  void OnChangeState(core::EAdState state, const std::string& error, const core::AdResponse& response);
  // The report concerns no request: it only says whether there is an advert.
  void HandleStateChangeDelayedShow(core::EAdState state, const std::string& error);
  // The listener of the concerned request is told.
  void HandleStateChangeImmediately(std::optional<Asked>& concerned, core::EAdState state,
                                    const std::string& error, const core::AdResponse& response);
  void TellFailure(const Asked& asked, core::EAdState state, const std::string& error,
                   const core::AdResponse& response);
  signals::SignalAd SignalFor(const Asked& asked, core::EAdState state,
                              const core::AdResponse& response) const;
  void Tell(const Asked& asked, const signals::SignalAd& signal);
  template <class... Arguments>
  void Log(std::string_view pattern, const Arguments&... arguments) const;

  const std::unique_ptr<IAdManager> _adManager;
  engine::compose::SignalBus& _signals;
  engine::web::IConnectionChecker& _connection;
  engine::streams::Scheduler& _scheduler;
  const engine::Clock& _clock;

  std::optional<Asked> _asked;    // has no outcome yet
  std::optional<Asked> _watched;  // is complete, and closes next
  Advert _advert = Advert::None;
  // While the network has no advert it is asked every few seconds, and the log tells only the first time.
  bool _isLackLogged = false;
  ChangeStateAction _changeStateAction;
  engine::Subscription _retry;
  engine::streams::Subscriptions _failures;  // wait for the answer whether there is a connection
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
