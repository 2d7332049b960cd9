/*
 * Holds two queues, each with the subscription that empties it. Both subscriptions also serve as
 * state: whether they are live decides if an action runs, waits or needs a new watcher.
 */
#pragma once

#include <queue>

#include "engine/streams/Scheduler.h"
#include "ui/framework/IQueueHelper.h"

namespace ui {

class QueueHelper : public IQueueHelper {
 public:
  explicit QueueHelper(engine::streams::Scheduler& scheduler) : _scheduler(scheduler) {}

  void AddToQueue(Action action, float duration) override;
  void AddToQueueCondition(Action action, std::function<bool()> condition, float duration) override;
  void Reset() override;

 private:
  void StartTimer(float duration);

  engine::streams::Scheduler& _scheduler;
  std::queue<Action> _actions;             // wait for the timer
  std::queue<Action> _conditionalActions;  // wait for the watcher
  // Live during the pause after an action, even if _actions is empty.
  engine::Subscription _timer;
  engine::Subscription _watcher;
};

}  // namespace ui
