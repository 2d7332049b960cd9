#pragma once

#include <functional>
#include <map>
#include <memory>

#include "engine/streams/Listener.h"

namespace engine::streams {

// Callbacks that wait for a number to be reached: seconds, or frames. The Scheduler holds one for each count.
class TimerQueue {
 public:
  Subscription Add(double due, std::function<void()> call);
  // Again and again, on the beat; the beats of a stall are dropped.
  Subscription AddRepeating(double due, double interval, std::function<void()> call);

  // Calls what is due, the earliest first, never before its time. What is added meanwhile waits for the next
  // call, also when it is already due. An error in one callback is logged and does not touch the others.
  void Advance(double now);

 private:
  struct Timer {
    std::shared_ptr<Listener<>> Callback;
    double Interval = 0;  // 0: once
  };
  Subscription Enter(double due, double interval, std::function<void()> call);

  std::multimap<double, Timer> _waiting;
};

}  // namespace engine::streams
