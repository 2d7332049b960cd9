/*
 * Spaces actions out with a timer that runs after each of them. AddToQueue runs an action at once
 * or stores it while the timer is live, and the timer's callback takes the next. Conditional
 * actions wait in their own queue until a watcher, called every frame, passes them to AddToQueue.
 */
#include "ui/framework/QueueHelper.h"

namespace ui {
namespace {

IQueueHelper::Action TakeFirst(std::queue<IQueueHelper::Action>& actions) {
  IQueueHelper::Action first = std::move(actions.front());
  actions.pop();
  return first;
}

}  // namespace

void QueueHelper::AddToQueue(Action action, float duration) {
  if (_timer.IsLive()) {
    _actions.push(std::move(action));
    return;
  }
  StartTimer(duration);
  if (action) action();
}

// Starts the timer before the action, so that an action added by it is queued.
void QueueHelper::StartTimer(float duration) {
  _timer = _scheduler.After(duration, [this, duration] {
    // Ended even when nothing waits, so that the next AddToQueue runs its action at once.
    _timer.End();
    if (_actions.empty()) return;
    const Action next = TakeFirst(_actions);
    // Passes its own duration on. If A comes at 0 s with 2 and B at 1 s with 5, B runs at 2 s and
    // the pause after it is 2 s, not 5.
    StartTimer(duration);
    if (next) next();
  });
}

void QueueHelper::AddToQueueCondition(Action action, std::function<bool()> condition, float duration) {
  _conditionalActions.push(std::move(action));
  if (_watcher.IsLive()) return;
  _watcher = _scheduler.EveryFrame([this, condition = std::move(condition), duration] {
    // Waiting for the timer here means that AddToQueue below runs the action at once instead of
    // storing it.
    if (_timer.IsLive() || !condition()) return;
    if (_conditionalActions.size() == 1) _watcher.End();
    AddToQueue(TakeFirst(_conditionalActions), duration);
  });
}

void QueueHelper::Reset() {
  _timer.End();
  _watcher.End();
}

}  // namespace ui
