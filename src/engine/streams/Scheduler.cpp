#include "engine/streams/Scheduler.h"

#include <algorithm>

#include "engine/base/Guard.h"

namespace engine::streams {
namespace {

// The calendar cuts real time to milliseconds. Timers come this much later, so that a call at midnight
// doesn't still read the old day.
constexpr double Hair = 1e-9;

}  // namespace

struct Scheduler::Running : Subscribed {
  explicit Running(streams::Routine routine) : Routine(std::move(routine)) {}
  streams::Routine Routine;
};

Scheduler::Scheduler(const Clock& clock) : _clock(clock) {}
Scheduler::~Scheduler() = default;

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
  return _updates.Add(_updateCount + frames, std::move(call));
}
Subscription Scheduler::EveryFrame(std::function<void()> call) {
  return _updates.AddRepeating(_updateCount + 1, 1, std::move(call));
}
Subscription Scheduler::AtEndOfFrame(std::function<void()> call) {
  return _ends.Add(_endCount + 1, std::move(call));
}
Subscription Scheduler::EveryFramesAtEnd(int frames, std::function<void()> call) {
  return _ends.AddRepeating(_endCount + frames, frames, std::move(call));
}

Subscription Scheduler::Run(Routine routine) {
  return Subscription(_routines.emplace_back(std::make_shared<Running>(std::move(routine))));
}

void Scheduler::Update() {
  _updates.Advance(++_updateCount);
  _gameTime.Advance(_clock.Time());
  _realTime.Advance(_clock.RealTime());

  for (std::size_t i = 0, count = _routines.size(); i < count; ++i) {
    const auto running = _routines[i];
    bool goesOn = false;
    if (running->Live) RunGuarded("routine", [&] { goesOn = running->Routine.Advance(_clock.Time()); });
    if (!goesOn) running->Live = false;
  }
  // Destroyed last, since the end of a routine's variables may start another routine.
  const auto ended = std::stable_partition(_routines.begin(), _routines.end(),
                                           [](const auto& running) { return running->Live; });
  const std::vector<std::shared_ptr<Running>> going(ended, _routines.end());
  _routines.erase(ended, _routines.end());
}

void Scheduler::EndFrame() {
  _ends.Advance(++_endCount);
}

}  // namespace engine::streams
