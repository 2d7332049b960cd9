#pragma once

#include "engine/base/Clock.h"

namespace engine::frame {

// Says when the next frame comes.
class IPace {
 public:
  virtual ~IPace() = default;
  // Returns when the frame is to begin, with the seconds since the last one.
  virtual double WaitForFrame() = 0;
};

// As fast as the machine allows, and the same each time: every frame lasts exactly one physics step.
class SteppedPace : public IPace {
 public:
  double WaitForFrame() override { return Clock::FixedStep; }
};

}  // namespace engine::frame
