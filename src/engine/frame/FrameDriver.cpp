/*
 * Runs callbacks phase by phase, one frame after another. On puts a listener in its phase's list
 * and shares it with the Subscription; Run calls those still live and drops the others. The
 * scheduler joins its two phases in the constructor, so it comes before later callers there.
 */
#include "engine/frame/FrameDriver.h"

#include <utility>

#include "engine/base/Errors.h"
#include "engine/base/Guard.h"
#include "engine/base/Log.h"

namespace engine::frame {

FrameDriver::FrameDriver(Clock& clock, streams::Scheduler& scheduler)
    : _clock(clock),
      _timers(On(Phase::Timers, "timers", [&scheduler] { scheduler.Update(); })),
      _ends(On(Phase::EndOfFrame, "end of frame", [&scheduler] { scheduler.EndFrame(); })) {}

Subscription FrameDriver::On(Phase phase, std::string_view name, std::function<void()> call) {
  auto callback = std::make_shared<streams::Listener<>>(std::move(call));
  _callers[static_cast<std::size_t>(phase)].push_back({name, callback});
  return Subscription(std::move(callback));
}

void FrameDriver::Run(IPace& pace) {
  double passed = 0;
  while (!_quit) {
    // Time spent paused adds up: after three paused waits of 0.1 s, a fourth of 0.1 s gives the
    // next frame 0.4 s.
    passed += pace.WaitForFrame();
    if (IsPaused.Value())
      Run(Phase::Input);
    else
      RunFrame(std::exchange(passed, 0));
  }
  _quit = false;
  Run(Phase::Quit);
}

void FrameDriver::RunFrame(double realSeconds) {
  if (std::exchange(_inFrame, true)) throw Error("a frame cannot run inside another");
  _clock.Advance(realSeconds);
  RunGuarded("log", DeliverQueuedLogLines);

  Run(Phase::Input);
  RunPhysics();
  for (const Phase phase : {Phase::Scripts, Phase::Timers, Phase::Services, Phase::LateUpdate, Phase::Draw,
                            Phase::Gizmos, Phase::Gui, Phase::Present, Phase::EndOfFrame})
    Run(phase);
  _inFrame = false;
}

// With a step of 0.02 s and 0.05 s unsimulated, two steps run and 0.01 s is left for later frames.
// A short frame may have no step.
void FrameDriver::RunPhysics() {
  for (_unsimulated += _clock.WorldDeltaTime(); _unsimulated >= Clock::FixedStep;
       _unsimulated -= Clock::FixedStep)
    for (const Phase phase : {Phase::BeforePhysics, Phase::Physics, Phase::AfterPhysics}) Run(phase);
}

void FrameDriver::Run(Phase phase) {
  auto& callers = _callers[static_cast<std::size_t>(phase)];
  bool someHaveGone = false;
  // By index, since a callback may add to the list and so move it. Dead listeners are erased after
  // the loop, so that no place shifts during it.
  for (std::size_t i = 0; i < callers.size(); ++i) {
    const Caller caller = callers[i];  // the list may grow meanwhile
    if (caller.Callback->Live) RunGuarded(caller.Name, [&] { caller.Callback->Call(); });
    someHaveGone |= !caller.Callback->Live;
  }
  if (someHaveGone) std::erase_if(callers, [](const Caller& caller) { return !caller.Callback->Live; });
}

}  // namespace engine::frame
