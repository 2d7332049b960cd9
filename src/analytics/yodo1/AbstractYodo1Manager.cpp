/*
 * Turns the events of the advert library into the states that the wrapper listens for. Configure
 * subscribes OnEvent through Listen, which each kind of advert implements. OnEvent then reports
 * directly, or calls OnClosed, OnFinished or OnClicked, which a kind can override. Reports go to
 * the callback from ListenState.
 */
#include "analytics/yodo1/AbstractYodo1Manager.h"

#include "engine/base/Errors.h"
#include "engine/base/Log.h"

namespace analytics::yodo1 {

using core::EAdState;
using engine::device::AdEvent;

void AbstractYodo1Manager::Configure() {
  // The flag is set before the work, so a call from within it returns at once too.
  if (std::exchange(_isConfigured, true)) return;
  Sdk.SetLogEnable(_settings.LogEnable);
  Sdk.SetTagForUnderAgeOfConsent(_settings.TagForUnderAgeOfConsent);
  Sdk.SetDoNotSell(false);
  Initializer.InitializeSdk();
  _consentDialog.Configure();
  Log("Configure");
  Listen([this](AdEvent adEvent, const std::string& error) { OnEvent(adEvent, error); });
}

void AbstractYodo1Manager::Preload(const core::AdRequest& request) {
  // Success is not reported here; a kind whose IsLoaded keeps silent has to override this to tell
  // it.
  if (!IsLoaded(request)) Report(EAdState::Fail);
}

void AbstractYodo1Manager::OnEvent(AdEvent adEvent, const std::string& error) {
  switch (adEvent) {
    case AdEvent::AdEventClose:
      Log("OnAdClosed");
      return OnClosed();
    case AdEvent::AdEventFinish:
      return OnFinished();
    case AdEvent::AdEventClick:
      Log("OnAdClicked");
      return OnClicked();
    case AdEvent::AdEventLoaded:
      Log("OnLoadedEvent");
      return Report(EAdState::Fail);
    case AdEvent::AdEventShowSuccess:
      Log("OnAdOpening");
      return Report(EAdState::Open);
    case AdEvent::AdEventShowFail:
      Log("OnFailedToPlayEvent, error: " + error);
      return Report(EAdState::FailToPlay, error);
    case AdEvent::AdEventPurchase:
      return;
    case AdEvent::AdEventLoadFail:
      Log("OnFailedEvent, error: " + error);
      return Report(EAdState::Fail, error);
  }
  // Reached only by a value that is none of the enumerators above.
  throw engine::OutOfRangeError("adEvent");
}

void AbstractYodo1Manager::Report(EAdState state, const std::string& error) {
  // Without a callback the report is dropped, so ListenState has to come before the first event
  // that matters.
  if (_state) _state(state, error, {});
}

void AbstractYodo1Manager::Log(std::string_view text) const {
  engine::LogDetail("[" + _name + "] " + std::string(text));
}

}  // namespace analytics::yodo1
