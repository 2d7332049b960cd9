#pragma once

#include <functional>
#include <memory>
#include <vector>

#include "engine/base/Clock.h"
#include "engine/streams/TimerQueue.h"

namespace engine::streams {

// Everything that happens later, on the main thread: timers and watchers. The frame driver moves it
// on, also while the game is paused. Each of them ends with its token, and IsLive() of the token tells
// whether it still waits. An error in one is logged and does not touch the others.
class Scheduler {
 public:
  explicit Scheduler(const Clock& clock);
  Scheduler(const Scheduler&) = delete;
  Scheduler& operator=(const Scheduler&) = delete;

  // Seconds of game time: they stand still and run faster as it does. Never early.
  Subscription After(float seconds, std::function<void()> call);
  Subscription Every(float seconds, std::function<void()> call);  // first after one interval

  // Seconds of real time, whatever the game does.
  Subscription AfterRealTime(double seconds, std::function<void()> call);
  Subscription EveryRealTime(double seconds, std::function<void()> call);

  // Counted in updates: 1 is the next one.
  Subscription AfterFrames(int frames, std::function<void()> call);
  Subscription EveryFrame(std::function<void()> call);

  // When everything else of a frame is done, drawing included.
  Subscription AtEndOfFrame(std::function<void()> call);
  Subscription EveryFramesAtEnd(int frames, std::function<void()> call);

  void Update();
  void EndFrame();

 private:
  const Clock& _clock;
  TimerQueue _gameTime;
  TimerQueue _realTime;
  TimerQueue _updates;
  TimerQueue _ends;
  double _updateCount = 0;
  double _endCount = 0;
};

}  // namespace engine::streams
