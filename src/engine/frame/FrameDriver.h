#pragma once

#include <array>
#include <functional>
#include <memory>
#include <string>
#include <string_view>
#include <vector>

#include "engine/base/Clock.h"
#include "engine/frame/IPace.h"
#include "engine/frame/Phase.h"
#include "engine/streams/Property.h"
#include "engine/streams/Scheduler.h"

namespace engine::frame {

// The heart of the program: moves the clock on and calls everybody in the order of the phases. An error that
// leaves a callback is logged with its text; the rest of that callback is lost, and nothing else.
class FrameDriver {
 public:
  // The scheduler's timers run in Phase::Timers and Phase::EndOfFrame.
  FrameDriver(Clock& clock, streams::Scheduler& scheduler);
  ~FrameDriver();
  FrameDriver(const FrameDriver&) = delete;
  FrameDriver& operator=(const FrameDriver&) = delete;

  // In order of joining, also when that happens in the middle of the phase. The name is for the log.
  Subscription On(Phase phase, std::string_view name, std::function<void()> call);

  // Frames until somebody quits.
  void Run(IPace& pace);
  // One frame, that many seconds after the last.
  void RunFrame(double realSeconds = Clock::FixedStep);

  // The present frame is the last; before Run returns, Quitting tells those who have something to finish.
  void Quit() { _quit = true; }
  const streams::Subject<>& Quitting() const { return _quitting; }

  // Whoever owns the window sets these; the game runs on in any case.
  streams::Property<bool> HasFocus{true};
  streams::Property<bool> IsPaused{false};  // minimised, or sent to the background

 private:
  struct Entry;

  void RunPhase(Phase phase);
  void RunPhysics();

  Clock& _clock;
  streams::Scheduler& _scheduler;
  std::array<std::vector<std::shared_ptr<Entry>>, static_cast<int>(Phase::EndOfFrame) + 1> _entries;
  double _physicsDebt = 0;  // game time that no physics step has covered yet
  bool _quit = false;
  streams::Subject<> _quitting;
};

}  // namespace engine::frame
