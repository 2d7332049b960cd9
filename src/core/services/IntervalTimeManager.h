/*
 * Offers a countdown that reports the time left through one stream and its end through another. A
 * 3-second timer sends 3 at once, then 2, 1 and 0, and fires Elapsed at the fourth second.
 */
#pragma once

#include "engine/base/DateTime.h"
#include "engine/streams/Scheduler.h"
#include "engine/streams/Subject.h"

namespace core {

// Counts down in steps of a second. The time goes on while the window is minimised.
class IIntervalTimeManager {
 public:
  virtual ~IIntervalTimeManager() = default;
  virtual const engine::streams::Subject<>& Elapsed() const = 0;
  virtual const engine::streams::Subject<engine::TimeSpan>& RemainTimeUpdated() const = 0;
  virtual void StartTimer(engine::TimeSpan interval) = 0;  // anew, if it runs already
};

class IntervalTimeManager : public IIntervalTimeManager {
 public:
  IntervalTimeManager(engine::streams::Scheduler& scheduler, const engine::Clock& clock)
      : _scheduler(scheduler), _clock(clock) {}

  const engine::streams::Subject<>& Elapsed() const override { return _elapsed; }
  const engine::streams::Subject<engine::TimeSpan>& RemainTimeUpdated() const override {
    return _remainTimeUpdated;
  }
  void StartTimer(engine::TimeSpan interval) override;

 private:
  void Tick();

  engine::streams::Scheduler& _scheduler;
  const engine::Clock& _clock;
  engine::streams::Subject<> _elapsed;
  engine::streams::Subject<engine::TimeSpan> _remainTimeUpdated;
  engine::TimeSpan _interval;
  // Real time in seconds at the start; Tick measures from it, so late ticks don't add up to a
  // drift.
  double _start = 0;
  // Being the last member, it is destroyed before the subjects that Tick fires.
  engine::Subscription _timer;
};

}  // namespace core
