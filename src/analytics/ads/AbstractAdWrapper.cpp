/*
 * Stands between those who ask for adverts and the manager of one network. The manager's reports
 * come in through OnChangeState, which decides whether a report belongs to a request or only tells
 * whether an advert is there. The first kind goes on to the listener and the signal bus, the
 * second only changes the stored state. Three fields carry this state: the advert at hand, the
 * request without an outcome and the completed one that has yet to close. Configure has to come
 * first, since it subscribes to the reports, and Show needs an advert that is ready.
 */
#include "analytics/ads/AbstractAdWrapper.h"

#include "analytics/ads/AskConnection.h"
#include "engine/base/Errors.h"
#include "engine/base/Format.h"
#include "engine/base/Log.h"

namespace analytics::ads {

using core::EAdState;

namespace {

constexpr float RetryInterval = 2;  // seconds

bool IsFailure(EAdState state) {
  return state == EAdState::Fail || state == EAdState::FailToPlay;
}

// While an advert is shown, reports of loading are about the next one. Before it is shown, reports of showing
// are late ones about the last advert.
bool Concerns(EAdState state, bool isShown) {
  switch (state) {
    case EAdState::Preload:
    case EAdState::Loaded:
    case EAdState::Fail:
    case EAdState::Expire:
      return !isShown;
    case EAdState::Open:
    case EAdState::Close:
    case EAdState::Complete:
    case EAdState::Clicked:
    case EAdState::FailToPlay:
      return isShown;
    // Forbidden and None are bound to neither phase, so they concern the request in both.
    default:
      return true;
  }
}

void TellListener(core::IStateListener& listener, const signals::SignalAd& signal) {
  // A signal that does not know the cause counts as no fault of the network.
  const bool networkOrHttpError = signal.NetworkOrHttpError.value_or(false);
  switch (signal.State) {
    case EAdState::Preload:
      return listener.OnAdPreload();
    case EAdState::Fail:
      return listener.OnAdFail(networkOrHttpError);
    case EAdState::FailToPlay:
      return listener.OnAdFailToPlay(networkOrHttpError);
    case EAdState::Loaded:
      return listener.OnAdLoaded();
    case EAdState::Open:
      return listener.OnAdOpen();
    case EAdState::Close:
      return listener.OnAdClose();
    case EAdState::Forbidden:
      return listener.OnAdForbidden();
    case EAdState::Complete:
      return listener.OnAdComplete();
    default:
      return;
  }
}

}  // namespace

template <class... Arguments>
void AbstractAdWrapper::Log(std::string_view pattern, const Arguments&... arguments) const {
  // Silent while the network is asked again and again without success, or the same lines would
  // fill the log every two seconds.
  if (!_isLackLogged) engine::LogDetail("[AbstractAdWrapper] " + engine::Format(pattern, arguments...));
}

void AbstractAdWrapper::Configure() {
  _adManager->Configure();
  _adManager->ListenState([this](EAdState state, const std::string& error, const core::AdResponse& response) {
    OnChangeState(state, error, response);
  });
}

void AbstractAdWrapper::RequestAllowAds(const core::AdRequest& request, std::function<void()> success) {
  // The time is taken when the question is put, so the signal of a refusal tells how long the
  // answer took: asked at 10 and refused at 12.5 gives 2.5. The request does not become the one
  // under way.
  _adManager->RequestAllow(request, std::move(success), [this, asked = Asked{request, _clock.RealTime()}] {
    Tell(asked, SignalFor(asked, EAdState::Forbidden, {}));
  });
}

void AbstractAdWrapper::PreloadOnly() {
  if (_adManager->PreloadAutomatically()) InternalPreload({}, false);
}

// The network may report its answer too. No request is under way meanwhile, so that no listener hears of it.
bool AbstractAdWrapper::IsLoaded(const core::AdRequest& request) {
  const std::optional<Asked> asked = std::exchange(_asked, std::nullopt);
  const bool isLoaded = _adManager->IsLoaded(request);
  _asked = asked;
  // A negative answer takes back only Ready. Loading stays, so that a load under way is not
  // started a second time.
  if (isLoaded)
    _advert = Advert::Ready;
  else if (_advert == Advert::Ready)
    _advert = Advert::None;
  return isLoaded;
}

void AbstractAdWrapper::Preload(const core::AdRequest& request) {
  _isLackLogged = false;
  // Set before loading starts, because the manager may report during the call. If a load is
  // already under way, no new one begins, but its reports now concern this request.
  _asked = Asked{request, _clock.RealTime()};
  InternalPreload(request, true);
}

void AbstractAdWrapper::InternalPreload(const core::AdRequest& request, bool showImmediately) {
  Log("InternalPreload on place -> _isLoaded: {0}, _isWaitPreload: {1}, showImmediately: {2}",
      _advert == Advert::Ready, _advert == Advert::Loading, showImmediately);
  // Whoever asks to load makes the waiting retry needless.
  _retry.End();
  if (_advert != Advert::None) {
    Log("InternalPreload on place {0}, _isLoaded and _isWaitPreload should be false", request.PlaceText());
    return;
  }
  // Set before the call: a report that comes during it would otherwise be overwritten with
  // Loading.
  _advert = Advert::Loading;
  _adManager->Preload(request);
}

void AbstractAdWrapper::Show(const core::AdRequest& request) {
  _isLackLogged = false;
  Log("Show on place {0}, _isLoaded: {1}", request.PlaceText(), _advert == Advert::Ready);
  if (_advert != Advert::Ready) {
    Log("Show on place {0}, _isLoaded should be true", request.PlaceText());
    return;
  }
  // The advert is used up by being shown. Both fields change before the manager is called, so that
  // reports made during the call find a request that is being shown.
  _advert = Advert::None;
  _asked = Asked{.Request = request, .Since = _clock.RealTime(), .IsShown = true};
  _adManager->Show(request);
}

bool AbstractAdWrapper::StopWaiting() {
  const bool isStopped = _adManager->StopWaiting();
  // An advert that is on the screen and cannot be stopped keeps its request, and its outcome will
  // still be told. A request that is only loading is dropped whatever the manager answers.
  if (_asked && _asked->IsShown && !isStopped) return false;
  _asked.reset();
  // A failure may still be waiting for the check of the connection, and nothing more may be told
  // of the request.
  _failures.Clear();
  // Left at Loading, the next preload would be turned away.
  if (_advert == Advert::Loading) _advert = Advert::None;
  return true;
}

void AbstractAdWrapper::Leave(const core::AdRequest& request) {
  // Copied first, since StopWaiting forgets the request and with it the time it began.
  const Asked asked{request, _asked ? _asked->Since : _clock.RealTime()};
  // When waiting could not be stopped, the advert brings its own outcome, and a Close from here
  // would be a second one.
  if (StopWaiting()) Tell(asked, SignalFor(asked, EAdState::Close, {}));
}

void AbstractAdWrapper::OnChangeState(EAdState state, const std::string& error,
                                      const core::AdResponse& response) {
  const bool mayEndShow = state == EAdState::Close || state == EAdState::Clicked;
  // After Complete the listener may ask for the next advert before the watched one is closed. Say
  // A is complete and B is loading: Close then goes to A, while for B, which is not shown, it
  // would count as a late report.
  std::optional<Asked>& concerned = mayEndShow && _watched ? _watched : _asked;
  const bool isOfRequest = concerned && Concerns(state, concerned->IsShown);
  // Preload and Fail without a request are what the retries bring, so they leave the log silent.
  // Any other report lets it speak again.
  if (isOfRequest || (state != EAdState::Preload && state != EAdState::Fail)) _isLackLogged = false;
  Log("OnChangeState {0}, _showImmediately: {1}", state, isOfRequest);
  if (isOfRequest)
    HandleStateChangeImmediately(concerned, state, error, response);
  else
    HandleStateChangeDelayedShow(state, error);
}

void AbstractAdWrapper::HandleStateChangeDelayedShow(EAdState state, const std::string& error) {
  Log("HandleStateChangeDelayedShow: {0}, error: {1}", state, error);
  if (state == EAdState::Loaded) {
    _advert = Advert::Ready;
  } else if (state == EAdState::Fail || state == EAdState::Expire) {
    _advert = Advert::None;
    _isLackLogged = true;
    // The empty request asks for an advert in store, for nobody in particular. A new failure
    // replaces the waiting retry, and Preload ends it.
    _retry = _scheduler.AfterRealTime(RetryInterval, [this] { InternalPreload({}, false); });
  } else if (state != EAdState::Preload && _advert == Advert::Loading) {
    // Some other report during a load also gives the load up, so that the next one is not refused.
    _advert = Advert::None;
  }
}

void AbstractAdWrapper::HandleStateChangeImmediately(std::optional<Asked>& concerned, EAdState state,
                                                     const std::string& error,
                                                     const core::AdResponse& response) {
  Log("HandleStateChangeImmediately: {0}, error: {1}", state, error);
  if (state == EAdState::None) return;
  // From here on the duration measures the loading itself, without the time before it began.
  if (state == EAdState::Preload) concerned->Since = _clock.RealTime();
  // A new advert is on the screen, so a later Close or Clicked is about this one and no longer
  // about the one watched before.
  if (state == EAdState::Open) _watched.reset();

  const Asked asked = *concerned;  // a copy: the listener may ask for the next one
  switch (state) {
    case EAdState::Loaded:
      _advert = Advert::Ready;
      break;
    case EAdState::Complete:
      _watched = asked;
      // The close that follows is still signalled, but Tell then skips the listener's own call for
      // it, as the listener has had its outcome.
      _watched->IsComplete = true;
      [[fallthrough]];
    case EAdState::Close:
    case EAdState::Fail:
    case EAdState::FailToPlay:
    case EAdState::Forbidden:
      // Cleared before anyone is told: a listener may ask for the next advert at once, and
      // clearing afterwards would wipe out that new request. Expire enters below this line, so its
      // request stays and can be served by the next load.
      concerned.reset();
      [[fallthrough]];
    case EAdState::Expire:
      // For a shown advert Show has already done this, and by now the field may speak of the next
      // one.
      if (!asked.IsShown) _advert = Advert::None;
      break;
    case EAdState::Preload:
    case EAdState::Open:
    case EAdState::Clicked:
      break;
    default:
      throw engine::OutOfRangeError("state");
  }
  // A failure is told only once the connection has been checked, so the listener may hear of it
  // after the next load has begun.
  if (IsFailure(state))
    TellFailure(asked, state, error, response);
  else
    Tell(asked, SignalFor(asked, state, response));

  // Complete is not among these, because the advert is still open then and the next load waits for
  // its Close. If the listener has already started one, InternalPreload returns without a second.
  const bool isOver = IsFailure(state) || state == EAdState::Close || state == EAdState::Expire;
  if (isOver && _adManager->PreloadAutomatically()) InternalPreload({}, false);
}

void AbstractAdWrapper::TellFailure(const Asked& asked, EAdState state, const std::string& error,
                                    const core::AdResponse& response) {
  // The answer may come after this call has returned, so everything is captured by copy. Holding
  // the subscription in _failures lets StopWaiting call it off.
  _failures.Add(AskConnection(_connection, [this, asked, state, error, response](bool isConnected) {
    signals::SignalAd signal = SignalFor(asked, state, response);
    signal.Error = error;
    signal.NetworkOrHttpError = !isConnected;
    Tell(asked, signal);
  }));
}

signals::SignalAd AbstractAdWrapper::SignalFor(const Asked& asked, EAdState state,
                                               const core::AdResponse& response) const {
  signals::SignalAd signal{.AdPlace = asked.Request.Place,
                           .AdType = _adManager->GetAdType(),
                           .State = state,
                           .SdkType = _adManager->GetSdkType(),
                           .AdResponse = response};
  // A duration is given only where something has ended. With loading begun at 10, Loaded at 13
  // carries 3, while Preload, Open, Clicked and Expire carry none.
  const bool isBeginning = state == EAdState::Preload || state == EAdState::Open;
  if (!isBeginning && state != EAdState::Clicked && state != EAdState::Expire)
    signal.Duration = _clock.RealTime() - asked.Since;
  return signal;
}

void AbstractAdWrapper::Tell(const Asked& asked, const signals::SignalAd& signal) {
  core::IStateListener* const listener = asked.Request.Listener;
  if (listener && !asked.IsComplete) TellListener(*listener, signal);
  // Clicks and expiry are no steps of a request, so they reach the signal bus alone.
  if (signal.State != EAdState::Clicked && signal.State != EAdState::Expire) {
    if (listener) listener->OnAdStateChanged(signal.State, asked.Request);
    if (_changeStateAction) _changeStateAction(signal.State, asked.Request);
  }
  // Comes after the listener and the action, and for every state that is told, also when the
  // request has no listener.
  _signals.Fire(signal);
}

}  // namespace analytics::ads
