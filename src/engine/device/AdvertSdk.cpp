/*
 * Moves the recorder between its states: loading makes an advert ready, a failed load or a show
 * ends that, and loads report to the delegate.
 */
#include "engine/device/AdvertSdk.h"

namespace engine::device {

void RecordingAdvertSdk::Raise(AdvertKind kind, AdEvent event, const std::string& error) {
  // Events before InitializeSdk are dropped, though Load has set its readiness by then.
  if (!_isInitialized) return;
  if (const auto heard = Of(kind).Heard) heard(event, error);  // a copy: it may replace itself
}

void RecordingAdvertSdk::Load(AdvertKind kind) {
  Of(kind).IsReady = true;
  Raise(kind, AdEvent::AdEventLoaded);
}

void RecordingAdvertSdk::FailToLoad(AdvertKind kind, const std::string& error) {
  Of(kind).IsReady = false;
  Raise(kind, AdEvent::AdEventLoadFail, error);
}

void RecordingAdvertSdk::InitializeSdk() {
  Calls.push_back("InitializeSdk");
  _isInitialized = true;
}

void RecordingAdvertSdk::Show(AdvertKind kind, const char* call) {
  Calls.push_back(call);
  Of(kind).IsReady = false;
}

}  // namespace engine::device
