#include "core/services/IntervalTimeManager.h"

namespace core {

using engine::TimeSpan;

void IntervalTimeManager::StartTimer(TimeSpan interval) {
  _interval = interval;
  _start = _clock.RealTime();
  _timer = _scheduler.EveryRealTime(1, [this] { Tick(); });
  _remainTimeUpdated.Fire(interval);
}

// Counts whole seconds, also when a frame comes late. The end comes a second after nothing is left.
void IntervalTimeManager::Tick() {
  const TimeSpan passed = TimeSpan::FromSeconds(_clock.RealTime() - _start);
  const TimeSpan left = _interval - TimeSpan::FromSeconds(passed.Ticks / TimeSpan::TicksPerSecond);
  if (left > TimeSpan::FromSeconds(-1)) return _remainTimeUpdated.Fire(left);
  _timer.End();
  _elapsed.Fire();
}

}  // namespace core
