#pragma once

#include <memory>

#include "engine/streams/Scheduler.h"
#include "tutorial/flow/IStepExecutor.h"

namespace tutorial {

// Executes another executor after some seconds of real time, so also while the game is paused. If the step
// ends before that, the other one is never executed.
class DelayExecutor : public IStepExecutor {
 public:
  DelayExecutor(std::unique_ptr<IStepExecutor> otherExecutor, int seconds,
                engine::streams::Scheduler& scheduler)
      : _otherExecutor(std::move(otherExecutor)), _seconds(seconds), _scheduler(scheduler) {}

  void Execute() override {
    _delay = _scheduler.AfterRealTime(_seconds, [this] { _otherExecutor->Execute(); });
  }
  void Reset() override {
    _otherExecutor->Reset();
    _delay.End();
  }

 private:
  const std::unique_ptr<IStepExecutor> _otherExecutor;
  const int _seconds;
  engine::streams::Scheduler& _scheduler;
  engine::Subscription _delay;
};

}  // namespace tutorial
