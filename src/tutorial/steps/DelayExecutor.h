#pragma once

#include <memory>

#include "engine/streams/Scheduler.h"
#include "tutorial/flow/IStepExecutor.h"

namespace tutorial {

// Lets another one wait for a while, also while the game does not go on. If the step ends meanwhile, nothing
// comes of it.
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
