/*
 * Plays the part of an advert network with a timer in place of a download. Preload starts a delay,
 * EndBreak then reports Loaded or Fail as the settings ask, and Show reports a whole viewing in
 * one go. Reports made before a listener is set are dropped.
 */
#include "analytics/ads/AdManagerEmulator.h"

#include "engine/base/Format.h"
#include "engine/base/Log.h"

namespace analytics::ads {

void AdManagerEmulator::Preload(const core::AdRequest&) {
  Report(core::EAdState::Preload);
  _break = _scheduler.AfterRealTime(_settings.DelayTimeS(), [this] { EndBreak(); });
}

void AdManagerEmulator::EndBreak() {
  // With LoadFailsInRow at 2, two breaks fail, the third goes by AdState and sets the count back
  // to 0.
  if (_failCount < _settings.LoadFailsInRow()) {
    ++_failCount;
    Report(core::EAdState::Fail);
  } else {
    _failCount = 0;
    _isLoaded =
        _settings.AdState() != core::EAdState::Fail && _settings.AdState() != core::EAdState::Forbidden;
    Report(_isLoaded ? core::EAdState::Loaded : core::EAdState::Fail);
  }
  engine::LogDetail(engine::Format("[AdManagerEmulator] Preload {0}", GetAdType()));
}

bool AdManagerEmulator::StopWaiting() {
  _break.End();
  return true;
}

// The listener may ask for the next advert at once, and that one takes a break of its own.
void AdManagerEmulator::Show(const core::AdRequest&) {
  engine::LogDetail(engine::Format("[AdManagerEmulator] Show ad of type {0} and complete", GetAdType()));
  // Cleared before the reports, so a listener that asks IsLoaded meanwhile does not find the
  // advert just used.
  _isLoaded = false;
  for (const core::EAdState state : {core::EAdState::Open, core::EAdState::Complete, core::EAdState::Close})
    Report(state);
}

void AdManagerEmulator::Report(core::EAdState state) {
  if (_state) _state(state, "", {});
}

}  // namespace analytics::ads
