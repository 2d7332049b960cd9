#pragma once

#include <functional>
#include <map>
#include <memory>

#include "engine/streams/Listener.h"

namespace engine::streams {

// Callbacks that wait for a number to be reached: seconds, or frames. The Scheduler holds one for each count.
class TimerQueue {
 public:
  // An interval above 0 calls again and again, on the beat; beats missed in a stall are dropped.
  Subscription Add(double due, std::function<void()> call, double interval = 0);

  // Calls what is due, the earliest first, never before its time. What is added meanwhile waits for the next
  // call, also when it is already due. An error in one callback is logged and does not touch the others.
  void Advance(double now);

 private:
  struct Timer {
    std::shared_ptr<Listener<>> Callback;
    double Interval = 0;
  };
  std::multimap<double, Timer> _waiting;
};

}  // namespace engine::streams
