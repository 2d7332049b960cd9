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

// Advances the clock and calls the parts of the program in the order of the phases. An exception that leaves
// a callback is logged, and the other callbacks still run.
class FrameDriver {
 public:
  FrameDriver(Clock& clock, streams::Scheduler& scheduler);
  FrameDriver(const FrameDriver&) = delete;
  FrameDriver& operator=(const FrameDriver&) = delete;

  // In order of joining. One that joins during its phase is still called. The name, a constant, is for the
  // log.
  Subscription On(Phase phase, std::string_view name, std::function<void()> call);

  // Runs frames until Quit. While IsPaused is set only input is read, so that nothing happens to the player
  // in a window that he can't see.
  void Run(IPace& pace);
  // One frame, that many seconds after the last.
  void RunFrame(double realSeconds = Clock::FixedStep);
  // The present frame is the last.
  void Quit() { _quit = true; }

  // Set by the owner of the window.
  streams::Property<bool> HasFocus{true};
  streams::Property<bool> IsPaused{false};  // minimised, or in the background

 private:
  struct Caller {
    std::string_view Name;
    std::shared_ptr<streams::Listener<>> Callback;
  };

  void RunPhysics();
  void Run(Phase phase);

  Clock& _clock;
  std::array<std::vector<Caller>, static_cast<std::size_t>(Phase::Quit) + 1> _callers;
  double _unsimulated = 0;  // world time that no physics step has covered yet
  bool _inFrame = false;
  bool _quit = false;
  Subscription _timers;
  Subscription _ends;
};

}  // namespace engine::frame
