#include "core/services/IntervalTimeManager.h"

#include <cmath>

namespace core {

using engine::TimeSpan;

void IntervalTimeManager::StartTimer(TimeSpan interval) {
  _end = _clock.RealTime() + interval.TotalSeconds();
  _timer = _scheduler.EveryRealTime(1, [this] { Tick(); });
  _remainTimeUpdated.Fire(interval);
}

// Shows 0 during the last second, and then announces the end.
void IntervalTimeManager::Tick() {
  const double left = std::round(_end - _clock.RealTime());
  if (left >= 0) return _remainTimeUpdated.Fire(TimeSpan::FromSeconds(left));
  _timer.End();
  _elapsed.Fire();
}

}  // namespace core
