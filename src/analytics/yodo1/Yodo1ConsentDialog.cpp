/*
 * Finds out whether the player is in the region where he must be asked, opens the window that asks
 * him, and on a yes stores it and tells the library.
 */
#include "analytics/yodo1/Yodo1ConsentDialog.h"

#include "core/ads/AdSignals.h"
#include "core/signals/GameWindows.h"
#include "core/signals/WindowSignals.h"
#include "engine/streams/Listener.h"

namespace analytics::yodo1 {

void Yodo1ConsentDialog::Initialize() {
  // The callback of the location service holds the listener and not this dialog.
  const auto located = std::make_shared<engine::streams::Listener<int>>([this](int inEu) { _inEu = inEu; });
  _locating = engine::Subscription(located);
  _geoLocation.RetrieveLocation(
      [located](const core::web::LocationVo& location) { located->Call(location.InEu); });
}

void Yodo1ConsentDialog::Configure() {
  if (IsPassed()) _sdk.SetUserConsent(true);
}

void Yodo1ConsentDialog::RequestAllow(std::function<void()> success, std::function<void()> refuse) {
  // Consent is stored and told to the library before success runs, so IsRequired is already false
  // in there.
  const auto accept = [this, success = std::move(success)] {
    Pass();
    if (success) success();
  };
  _signals.Fire(signals::SignalDisplayConsent{accept, std::move(refuse)});
  _signals.Fire(signals::SignalOpenWindow::Build<ui::windows::ConsentWindow>());
}

void Yodo1ConsentDialog::Pass() {
  _prefs.SetValue(ConsentPassedKey, true);
  _prefs.Save();
  _sdk.SetUserConsent(true);
}

}  // namespace analytics::yodo1
