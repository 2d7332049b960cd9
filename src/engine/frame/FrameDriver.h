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
#include "engine/streams/Listener.h"
#include "engine/streams/Property.h"
#include "engine/streams/Scheduler.h"

namespace engine::frame {

// The heart of the program: moves the clock on, and calls everybody in the order of the phases. An error that
// leaves a callback is logged with its text. The rest of that callback is lost, and nothing else.
class FrameDriver {
 public:
  FrameDriver(Clock& clock, streams::Scheduler& scheduler);
  FrameDriver(const FrameDriver&) = delete;
  FrameDriver& operator=(const FrameDriver&) = delete;

  // In order of joining; who joins in the middle of the phase is still called. The name is for the log.
  Subscription On(Phase phase, std::string_view name, std::function<void()> call);

  // Frames until somebody quits. Nobody loses his life in a window that he can't see: meanwhile the game
  // only waits for its return.
  void Run(IPace& pace);
  // One frame, that many seconds after the last.
  void RunFrame(double realSeconds = Clock::FixedStep);
  // The present frame is the last.
  void Quit() { _quit = true; }

  // Set by whoever owns the window.
  streams::Property<bool> HasFocus{true};
  streams::Property<bool> IsPaused{false};  // minimised, or in the background

 private:
  struct Caller {
    std::string Name;
    std::shared_ptr<streams::Listener<>> Callback;
  };

  void RunPhysics();
  void Run(Phase phase);

  Clock& _clock;
  std::array<std::vector<Caller>, static_cast<std::size_t>(Phase::Quit) + 1> _callers;
  double _unsimulated = 0;  // game time that no physics step has covered yet
  bool _inFrame = false;
  bool _quit = false;
  Subscription _timers;
  Subscription _ends;
};

}  // namespace engine::frame
