/*
 * Turns delays into due numbers for four queues, which count game time, real time, updates and
 * frame ends. Update moves the first three on and EndFrame the last, so a delay in frames is right
 * only if each is called once a frame.
 */
#include "engine/streams/Scheduler.h"

namespace engine::streams {
namespace {

// The calendar cuts real time to milliseconds. Timers come this much later, so that a call at midnight
// doesn't still read the old day.
constexpr double Hair = 1e-9;

}  // namespace

Scheduler::Scheduler(const Clock& clock) : _clock(clock) {}

Subscription Scheduler::After(float seconds, std::function<void()> call) {
  return _gameTime.Add(_clock.Time() + seconds, std::move(call));
}
Subscription Scheduler::Every(float seconds, std::function<void()> call) {
  return _gameTime.AddRepeating(_clock.Time() + seconds, seconds, std::move(call));
}
Subscription Scheduler::AfterRealTime(double seconds, std::function<void()> call) {
  return _realTime.Add(_clock.RealTime() + seconds + Hair, std::move(call));
}
Subscription Scheduler::EveryRealTime(double seconds, std::function<void()> call) {
  return _realTime.AddRepeating(_clock.RealTime() + seconds, seconds, std::move(call));
}
Subscription Scheduler::AfterFrames(int frames, std::function<void()> call) {
  // With _updateCount at 7, one frame gives 8, which the next Update reaches.
  return _updates.Add(_updateCount + frames, std::move(call));
}
Subscription Scheduler::EveryFrame(std::function<void()> call) {
  return _updates.AddRepeating(_updateCount + 1, 1, std::move(call));
}
Subscription Scheduler::AtEndOfFrame(std::function<void()> call) {
  // Asked for during EndFrame, when _endCount has already gone up, the call waits for the end of
  // the next frame.
  return _ends.Add(_endCount + 1, std::move(call));
}
Subscription Scheduler::EveryFramesAtEnd(int frames, std::function<void()> call) {
  return _ends.AddRepeating(_endCount + frames, frames, std::move(call));
}

void Scheduler::Update() {
  // Frame callbacks go first, so an After(0) they add still runs in this Update.
  _updates.Advance(++_updateCount);
  _gameTime.Advance(_clock.Time());
  _realTime.Advance(_clock.RealTime());
}

void Scheduler::EndFrame() {
  _ends.Advance(++_endCount);
}

}  // namespace engine::streams
