/*
 * Asks in each frame whether the player is in reach, and at the first yes stops asking and
 * executes the other executor.
 */
#pragma once

#include <functional>
#include <memory>

#include "engine/streams/Scheduler.h"
#include "tutorial/flow/IStepExecutor.h"

namespace tutorial {

// Executes another executor as soon as the player is in reach of something.
class InReachExecutor : public IStepExecutor {
 public:
  InReachExecutor(std::unique_ptr<IStepExecutor> other, std::function<bool()> isInReach,
                  engine::streams::Scheduler& scheduler)
      : _other(std::move(other)), _isInReach(std::move(isInReach)), _scheduler(scheduler) {}

  void Execute() override {
    _coming = _scheduler.EveryFrame([this] { Look(); });
    // Must come after _coming is set: if he is in reach already, Look has to end that
    // subscription, or the other would be executed again.
    Look();
  }
  void Reset() override {
    _coming.End();
    // Runs even if the other was never executed, so it must bear that.
    _other->Reset();
  }

 private:
  void Look() {
    if (!_isInReach()) return;
    _coming.End();
    _other->Execute();
  }

  const std::unique_ptr<IStepExecutor> _other;
  const std::function<bool()> _isInReach;
  engine::streams::Scheduler& _scheduler;
  engine::Subscription _coming;
};

}  // namespace tutorial
