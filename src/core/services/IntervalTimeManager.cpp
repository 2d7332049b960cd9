#include "core/services/IntervalTimeManager.h"

namespace core {

using engine::TimeSpan;

void IntervalTimeManager::StartTimer(TimeSpan interval) {
  _remaining = interval;
  _timer = _scheduler.Every(1, [this] { Tick(); });
  _remainTimeUpdated.Fire(interval);
}

// Shows 0 during the last second, and then announces the end.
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
