#include "engine/frame/FrameDriver.h"

#include "engine/base/Guard.h"
#include "engine/base/Log.h"

namespace engine::frame {

struct FrameDriver::Entry : Subscribed {
  Entry(std::string_view name, std::function<void()> call) : Name(name), Call(std::move(call)) {}
  std::string Name;
  std::function<void()> Call;
};

FrameDriver::FrameDriver(Clock& clock, streams::Scheduler& scheduler)
    : _clock(clock), _scheduler(scheduler) {}
FrameDriver::~FrameDriver() = default;

Subscription FrameDriver::On(Phase phase, std::string_view name, std::function<void()> call) {
  auto entry = std::make_shared<Entry>(name, std::move(call));
  _entries[static_cast<int>(phase)].push_back(entry);
  return Subscription(std::move(entry));
}

void FrameDriver::Run(IPace& pace) {
  while (!_quit) RunFrame(pace.WaitForFrame());
  _quit = false;
  RunGuarded("quitting", [&] { _quitting.Fire(); });
}

void FrameDriver::RunFrame(double realSeconds) {
  _clock.Advance(realSeconds);
  DeliverQueuedLogLines();

  RunPhase(Phase::Input);
  RunPhysics();
  RunPhase(Phase::Scripts);
  _scheduler.Update();
  RunPhase(Phase::Timers);
  RunPhase(Phase::Services);
  RunPhase(Phase::LateUpdate);
  RunPhase(Phase::Draw);
  RunPhase(Phase::Gizmos);
  RunPhase(Phase::Gui);
  RunPhase(Phase::Present);
  _scheduler.EndFrame();
  RunPhase(Phase::EndOfFrame);
}

void FrameDriver::RunPhysics() {
  for (_physicsDebt += _clock.DeltaTime(); _physicsDebt >= Clock::FixedStep;
       _physicsDebt -= Clock::FixedStep) {
    RunPhase(Phase::BeforePhysics);
    RunPhase(Phase::Physics);
    RunPhase(Phase::AfterPhysics);
  }
}

void FrameDriver::RunPhase(Phase phase) {
  auto& entries = _entries[static_cast<int>(phase)];
  bool someHaveGone = false;
  for (std::size_t i = 0; i < entries.size(); ++i) {  // it may grow meanwhile
    const auto entry = entries[i];
    if (entry->Live) RunGuarded(entry->Name, entry->Call);
    someHaveGone |= !entry->Live;
  }
  if (someHaveGone) std::erase_if(entries, [](const auto& entry) { return !entry->Live; });
}

}  // namespace engine::frame
