#include "engine/streams/Scheduler.h"

#include "engine/base/Guard.h"

namespace engine::streams {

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
  return _gameTime.Add(_clock.Time() + seconds, std::move(call), seconds);
}
Subscription Scheduler::AfterRealTime(double seconds, std::function<void()> call) {
  return _realTime.Add(_clock.RealTime() + seconds, std::move(call));
}
Subscription Scheduler::EveryRealTime(double seconds, std::function<void()> call) {
  return _realTime.Add(_clock.RealTime() + seconds, std::move(call), seconds);
}
Subscription Scheduler::AfterFrames(int frames, std::function<void()> call) {
  return _updates.Add(_updateCount + frames, std::move(call));
}
Subscription Scheduler::EveryFrame(std::function<void()> call) {
  return _updates.Add(_updateCount + 1, std::move(call), 1);
}
Subscription Scheduler::AtEndOfFrame(std::function<void()> call) {
  return _ends.Add(_endCount + 1, std::move(call));
}
Subscription Scheduler::EveryFramesAtEnd(int frames, std::function<void()> call) {
  return _ends.Add(_endCount + frames, std::move(call), frames);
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
  std::erase_if(_routines, [](const auto& running) { return !running->Live; });
}

void Scheduler::EndFrame() {
  _ends.Advance(++_endCount);
}

}  // namespace engine::streams
