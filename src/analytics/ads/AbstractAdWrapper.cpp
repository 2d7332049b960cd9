#include "analytics/ads/AbstractAdWrapper.h"

#include "analytics/ads/AskConnection.h"
#include "engine/base/Errors.h"
#include "engine/base/Format.h"
#include "engine/base/Log.h"

namespace analytics::ads {
namespace {

template <class... Arguments>
void Log(std::string_view pattern, const Arguments&... arguments) {
  engine::LogInfo("[AbstractAdWrapper] " + engine::Format(pattern, arguments...));
}

bool IsFailure(core::EAdState state) {
  return state == core::EAdState::Fail || state == core::EAdState::FailToPlay;
}

}  // namespace

void AbstractAdWrapper::Configure() {
  _adManager->Configure();
  _adManager->ListenState(
      [this](core::EAdState state, const std::string& error, const core::AdResponse& response) {
        OnChangeState(state, error, response);
      });
}

void AbstractAdWrapper::PreloadOnly() {
  if (_adManager->PreloadAutomatically()) InternalPreload({}, false);
}

void AbstractAdWrapper::InternalPreload(const core::AdRequest& request, bool showImmediately) {
  Log("InternalPreload on place -> _isLoaded: {0}, _isWaitPreload: {1}, showImmediately: {2}", _isLoaded,
      _isWaitPreload, showImmediately);
  _retry.End();
  _adRequest = request;
  _showImmediately = showImmediately;
  if (_isLoaded || _isWaitPreload) {
    Log("InternalPreload on place {0}, _isLoaded and _isWaitPreload should be false", request.PlaceText());
    return;
  }
  _isWaitPreload = true;
  _receivedCompleted = false;  // that was the one before
  _adManager->Preload(request);
}

void AbstractAdWrapper::Show(const core::AdRequest& request) {
  Log("Show on place {0}, _isLoaded: {1}", request.PlaceText(), _isLoaded);
  _showImmediately = true;
  _adRequest = request;
  if (!_isLoaded) {
    Log("Show on place {0}, _isLoaded should be true", request.PlaceText());
    return;
  }
  _receivedCompleted = false;
  _isLoaded = false;
  _since = _clock.RealTime();
  _adManager->Show(request);
}

void AbstractAdWrapper::OnChangeState(core::EAdState state, const std::string& error,
                                      const core::AdResponse& response) {
  Log("OnChangeState {0}, _showImmediately: {1}", state, _showImmediately);
  if (_showImmediately)
    HandleStateChangeImmediately(state, error, response);
  else
    HandleStateChangeDelayedShow(state, error);
}

void AbstractAdWrapper::HandleStateChangeDelayedShow(core::EAdState state, const std::string& error) {
  Log("HandleStateChangeDelayedShow: {0}, error: {1}", state, error);
  if (state == core::EAdState::Preload) return;
  _isWaitPreload = false;
  if (state == core::EAdState::Loaded) _isLoaded = true;
  if (state != core::EAdState::Fail) return;
  _isLoaded = false;
  // In the next frame, since a network may know at once that it has none.
  _retry = _scheduler.AfterFrames(1, [this] { InternalPreload(core::AdRequest(_adRequest), false); });
}

void AbstractAdWrapper::HandleStateChangeImmediately(core::EAdState state, const std::string& error,
                                                     const core::AdResponse& response) {
  Log("HandleStateChangeImmediately: {0}, error: {1}", state, error);
  if (state == core::EAdState::None) return;
  Note(state);
  if (IsFailure(state))
    _asking = AskConnection(_connection, [this, state, error, response](bool isConnected) {
      signals::SignalAd signal = SignalFor(state, response);
      signal.Error = error;
      signal.NetworkOrHttpError = !isConnected;
      Tell(signal);
    });
  else
    Tell(SignalFor(state, response));

  const bool isOver = IsFailure(state) || state == core::EAdState::Close || state == core::EAdState::Expire;
  if (isOver && _adManager->PreloadAutomatically()) InternalPreload(core::AdRequest(_adRequest), false);
}

void AbstractAdWrapper::Note(core::EAdState state) {
  switch (state) {
    case core::EAdState::Preload:
      _since = _clock.RealTime();
      break;
    case core::EAdState::Loaded:
    case core::EAdState::Fail:
    case core::EAdState::FailToPlay:
    case core::EAdState::Close:
    case core::EAdState::Complete:
    case core::EAdState::Clicked:
    case core::EAdState::Forbidden:
      _isWaitPreload = false;
      _isLoaded = state == core::EAdState::Loaded;
      _receivedCompleted |= state == core::EAdState::Complete;
      break;
    case core::EAdState::None:
    case core::EAdState::Open:
    case core::EAdState::Expire:
      break;
    default:
      throw engine::OutOfRangeError("state");
  }
}

signals::SignalAd AbstractAdWrapper::SignalFor(core::EAdState state, const core::AdResponse& response) const {
  signals::SignalAd signal{.AdPlace = _adRequest.Place,
                           .AdType = _adManager->GetAdType(),
                           .State = state,
                           .SdkType = _adManager->GetSdkType(),
                           .AdResponse = response};
  const bool isBeginning = state == core::EAdState::Preload || state == core::EAdState::Open;
  if (!isBeginning && state != core::EAdState::Clicked && state != core::EAdState::Expire)
    signal.Duration = _clock.RealTime() - _since;
  return signal;
}

void AbstractAdWrapper::Tell(const signals::SignalAd& signal) {
  const core::AdRequest request = _adRequest;  // a copy: the listener may ask for the next one
  if (request.Listener) TellListener(*request.Listener, signal);
  if (signal.State != core::EAdState::Clicked && signal.State != core::EAdState::Expire) {
    if (request.Listener) request.Listener->OnAdStateChanged(signal.State, request);
    if (_changeStateAction) _changeStateAction(signal.State, request);
  }
  _signals.Fire(signal);
}

void AbstractAdWrapper::TellListener(core::IStateListener& listener, const signals::SignalAd& signal) const {
  const bool networkOrHttpError = signal.NetworkOrHttpError.value_or(false);
  switch (signal.State) {
    case core::EAdState::Preload:
      return listener.OnAdPreload();
    case core::EAdState::Fail:
      return listener.OnAdFail(networkOrHttpError);
    case core::EAdState::FailToPlay:
      return listener.OnAdFailToPlay(networkOrHttpError);
    case core::EAdState::Loaded:
      return listener.OnAdLoaded();
    case core::EAdState::Open:
      return listener.OnAdOpen();
    case core::EAdState::Close:
      return _receivedCompleted ? void() : listener.OnAdClose();
    case core::EAdState::Forbidden:
      return listener.OnAdForbidden();
    case core::EAdState::Complete:
      return listener.OnAdComplete();
    default:
      return;
  }
}

}  // namespace analytics::ads
