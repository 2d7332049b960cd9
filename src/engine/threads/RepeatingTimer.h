#pragma once

#include <functional>
#include <memory>

#include "engine/threads/ThreadPool.h"

namespace engine::threads {

// Ticks on the pool's threads, in real time, first after one interval. Two ticks never run at once: after a
// long one the next simply comes late.
class RepeatingTimer {
 public:
  RepeatingTimer(ThreadPool& pool, double seconds, std::function<void()> tick);
  // Waits for a running tick, unless it is the tick itself that ends its timer. None comes afterwards.
  ~RepeatingTimer();
  RepeatingTimer(const RepeatingTimer&) = delete;

 private:
  struct Beat;
  std::shared_ptr<Beat> _beat;
};

}  // namespace engine::threads
