/*
 * Hands actions to the scheduler to run after a delay, and keeps what it gets back for each, so
 * that Dispose can drop them together.
 */
#pragma once

#include <functional>

#include "engine/streams/Scheduler.h"
#include "engine/streams/Subscriptions.h"

namespace core {

class IScheduledExecutorService {
 public:
  virtual ~IScheduledExecutorService() = default;
  virtual void Schedule(std::function<void()> action, float delay) = 0;  // seconds
};

class ScheduledExecutorService : public IScheduledExecutorService {
 public:
  explicit ScheduledExecutorService(engine::streams::Scheduler& scheduler) : _scheduler(scheduler) {}

  void Schedule(std::function<void()> action, float delay) override {
    _pending.Add(_scheduler.After(delay, [action = std::move(action)] {
      // Calling an empty std::function would throw, so one is accepted and does nothing.
      if (action) action();
    }));
  }
  void Dispose() { _pending.Clear(); }  // nothing that waits runs any more

 private:
  // Not owned: the scheduler has to outlive this service.
  engine::streams::Scheduler& _scheduler;
  engine::streams::Subscriptions _pending;
};

}  // namespace core
