#pragma once

#include "core/services/ITimeProvider.h"
#include "ecs/runtime/SystemKinds.h"

namespace core {

// A system that runs once per interval instead of each frame. After a long frame it runs several times; the
// rest of the time counts for the next interval.
class IntervalExecuteSystem : public ecs::IExecuteSystem {
 public:
  void Execute() final {
    _accumulator += _timeProvider.DeltaTime();
    while (_accumulator >= Interval) {
      _accumulator -= Interval;
      UpdateInterval();
    }
  }

  const float Interval;  // seconds

 protected:
  IntervalExecuteSystem(ITimeProvider& timeProvider, float interval)
      : Interval(interval), _timeProvider(timeProvider) {}

 private:
  virtual void UpdateInterval() = 0;

  ITimeProvider& _timeProvider;
  float _accumulator = 0;
};

}  // namespace core
