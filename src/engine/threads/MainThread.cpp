/*
 * Queues calls under a lock, then runs them from a swapped-out list with the lock released, so an
 * action may itself post; that call waits for the next Poll.
 */
#include "engine/threads/MainThread.h"

#include "engine/base/Guard.h"

namespace engine::threads {

void MainThread::Post(std::function<void()> action) {
  const std::lock_guard lock(_lock);
  _posted.push_back(std::move(action));
}

void MainThread::Poll() {
  std::vector<std::function<void()>> actions;
  {
    const std::lock_guard lock(_lock);
    actions.swap(_posted);
  }
  for (const auto& action : actions) RunGuarded("What a thread handed over", action);
}

}  // namespace engine::threads
