/*
 * Carries a request for an advert from Show to its outcome. Show gets consent first where that is
 * needed; InternalShow then opens the waiting window, starts the time limit, and either shows a
 * loaded advert or asks for a connection and preloads one. After that the wrapper's state changes
 * drive the flow through HandleChangeState, which Initialize has to connect beforehand. The limit
 * and the leave signal are the two ways to cut the wait short.
 */
#include "analytics/ads/AbstractAdsService.h"

#include "analytics/ads/AskConnection.h"
#include "engine/base/Format.h"
#include "engine/base/Log.h"

namespace analytics::ads {

void AbstractAdsService::Initialize() {
  _adWrapper.SetChangeStateAction(
      [this](core::EAdState state, const core::AdRequest& request) { HandleChangeState(state, request); });
  _leaving = _signals.On<signals::SignalLeaveAd>([this](const auto&) { Leave(); });
}

void AbstractAdsService::Show(const core::AdRequest& request) {
  if (_adWrapper.IsAdsForbidden())
    _adWrapper.RequestAllowAds(request, [this, request] { InternalShow(request); });
  else
    InternalShow(request);
}

void AbstractAdsService::InternalShow(const core::AdRequest& request) {
  _request = request;
  _loadAdController.Open(_adWrapper.WaitingTime());
  Log(" WaitPreload, place: " + request.PlaceText());
  _adResponseLimitTimer = _scheduler.AfterRealTime(_adResponseLimitTime, [this] { OnResponseLimit(); });
  // The window and the limit are running by now, so even an advert that was ready relies on a
  // later state change to close them.
  if (_adWrapper.IsLoaded(request)) return _adWrapper.Show(request);

  _asking = AskConnection(_connection, [this, request](bool isConnected) {
    if (isConnected) {
      Log("InternalShow -> net connection available");
      if (_adWrapper.IsLoaded(request)) return _adWrapper.Show(request);  // it came meanwhile
      _adWrapper.Preload(request);
    } else {
      Log("InternalShow -> net connection is not available");
      HandleChangeState(core::EAdState::Fail, {});
    }
  });
}

void AbstractAdsService::OnResponseLimit() {
  // Taken before the calls below, so that the alert depends on the window as it was when the limit
  // ran out.
  const bool isWaiting = _loadAdController.IsWaiting();
  Log(engine::Format(" WaitPreload, response limit over, _loadAdController.IsActive: {0}", isWaiting));
  _asking.End();
  _adWrapper.StopWaiting();
  if (!isWaiting) return;
  _loadAdController.Close();
  _loadAdController.ShowAdAlert();
}

void AbstractAdsService::Leave() {
  if (!_adResponseLimitTimer.IsLive()) return;  // the player waits for an advert of another kind
  _asking.End();
  _adWrapper.Leave(_request);
}

void AbstractAdsService::HandleChangeState(core::EAdState state, const core::AdRequest& request) {
  Log(engine::Format("HandleChangeState -> newState: {0}", state));
  if (state == core::EAdState::Preload) return;
  if (state == core::EAdState::Loaded) return _adWrapper.Show(request);
  // AskConnection marks its listener as ended before it calls back, so the Fail from InternalShow
  // is not held up here by its own question.
  if (_asking.IsLive() || _adWrapper.IsLoading()) return;  // the player waits for the next one already

  _adResponseLimitTimer.End();
  _loadAdController.Close();
  if (state == core::EAdState::Fail || state == core::EAdState::FailToPlay) _loadAdController.ShowAdAlert();
}

void AbstractAdsService::Log(std::string_view text) const {
  engine::LogDetail("[" + _name + "] " + std::string(text));
}

}  // namespace analytics::ads
