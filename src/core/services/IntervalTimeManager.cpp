#include "core/services/IntervalTimeManager.h"

namespace core {

using engine::TimeSpan;

void IntervalTimeManager::StartTimer(TimeSpan interval) {
  _remaining = interval;
  _timer = _scheduler.Every(1, [this] { Tick(); });
  _remainTimeUpdated.Fire(interval);
}

// The last second is shown as 0 before the end is told.
void IntervalTimeManager::Tick() {
  if (_remaining <= TimeSpan{}) {
    _timer.End();
    _elapsed.Fire();
    return;
  }
  _remaining = _remaining - TimeSpan::FromSeconds(1);
  _remainTimeUpdated.Fire(TimeSpan(_remaining));
}

}  // namespace core
