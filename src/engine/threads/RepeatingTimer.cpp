/*
 * Repeats a tick by a shared beat that puts itself back into the pool after each one, so the
 * interval counts from the end of a tick. The queued job owns the beat, which may therefore
 * outlive its timer.
 */
#include "engine/threads/RepeatingTimer.h"

#include <mutex>

#include "engine/base/Guard.h"

namespace engine::threads {

struct RepeatingTimer::Beat : std::enable_shared_from_this<Beat> {
  Beat(ThreadPool& pool, double seconds, std::function<void()> tick)
      : Pool(pool), Seconds(seconds), Tick(std::move(tick)) {}

  void Await() {
    Pool.RunAfter(Seconds, [self = shared_from_this()] {
      const std::lock_guard lock(self->Running);
      if (!self->Ended) RunGuarded("The tick of a timer", self->Tick);
      // Asked again, since the tick may just have destroyed the timer; the recursive lock lets
      // that destructor in on the same thread.
      if (!self->Ended) self->Await();
    });
  }

  ThreadPool& Pool;
  const double Seconds;
  const std::function<void()> Tick;
  std::recursive_mutex Running;  // the tick may end its own timer
  bool Ended = false;
};

RepeatingTimer::RepeatingTimer(ThreadPool& pool, double seconds, std::function<void()> tick)
    : _beat(std::make_shared<Beat>(pool, seconds, std::move(tick))) {
  _beat->Await();
}

RepeatingTimer::~RepeatingTimer() {
  const std::lock_guard lock(_beat->Running);
  _beat->Ended = true;
}

}  // namespace engine::threads
