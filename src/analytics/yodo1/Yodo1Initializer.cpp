/*
 * Checks the connection and starts the library when there is one, or else checks again after
 * UpdateInterval, until there is.
 */
#include "analytics/yodo1/Yodo1Initializer.h"

#include "analytics/ads/AskConnection.h"
#include "engine/base/Log.h"

namespace analytics::yodo1 {

void Yodo1Initializer::InitializeSdk() {
  // A check that runs or a retry that waits will start the library itself, so a further call adds
  // nothing.
  if (!_sdkInitialized && !_asking.IsLive() && !_retry.IsLive()) Try("on Startup");
}

void Yodo1Initializer::Try(std::string_view when) {
  // The view is kept until the answer comes; both callers pass literals, which live that long.
  _asking = ads::AskConnection(_connection, [this, when](bool isConnected) {
    if (isConnected) {
      engine::LogDetail("[Yodo1Initializer] InternalInitializeSdk " + std::string(when));
      _sdkInitialized = true;
      _sdk.InitializeSdk();
    } else {
      _retry = _scheduler.AfterRealTime(UpdateInterval,
                                        [this] { Try("after internet connection was established"); });
    }
  });
}

}  // namespace analytics::yodo1
