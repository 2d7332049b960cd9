#include "engine/streams/TimerQueue.h"

#include <algorithm>
#include <cmath>
#include <utility>
#include <vector>

#include "engine/base/Guard.h"

namespace engine::streams {

Subscription TimerQueue::Add(double due, std::function<void()> call) {
  return Enter(due, 0, std::move(call));
}

Subscription TimerQueue::AddRepeating(double due, double interval, std::function<void()> call) {
  return Enter(due, std::max(interval, 1e-6), std::move(call));
}

Subscription TimerQueue::Enter(double due, double interval, std::function<void()> call) {
  auto callback = std::make_shared<Listener<>>(std::move(call));
  _waiting.emplace(due, Timer{callback, interval});
  return Subscription(std::move(callback));
}

void TimerQueue::Advance(double now) {
  std::vector<decltype(_waiting)::node_type> due;
  while (!_waiting.empty() && _waiting.begin()->first <= now)
    due.push_back(_waiting.extract(_waiting.begin()));

  for (auto& node : due) {
    const Timer timer = node.mapped();
    if (!timer.Callback->Live) continue;
    if (timer.Interval > 0) {
      // Entered again before the call, so that an error does not stop it.
      node.key() += timer.Interval * (std::floor((now - node.key()) / timer.Interval) + 1);
      _waiting.insert(std::move(node));
    } else {
      timer.Callback->Live = false;  // it no longer waits: its call may start the next one
    }
    RunGuarded("timer", [&] { timer.Callback->Call(); });
  }
}

}  // namespace engine::streams
