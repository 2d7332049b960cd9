#pragma once

#include <functional>

#include "engine/frame/IPace.h"

namespace engine::frame {

// 30 frames a second for a player. Frames keep an even beat, so that each gets one physics step: after a
// frame that came a little late the next wait is shorter. A long one begins a new beat.
class RealTimePace : public IPace {
 public:
  // Where time comes from, in seconds, and how to wait for a moment of it.
  struct Watch {
    std::function<double()> Now;
    std::function<void(double moment)> SleepUntil;
  };

  RealTimePace();
  explicit RealTimePace(Watch watch);
  double WaitForFrame() override;

 private:
  Watch _watch;
  double _beat;
};

}  // namespace engine::frame
