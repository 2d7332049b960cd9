#pragma once

#include "engine/describe/Describe.h"

namespace ecs {

// How smoothly a match ran, in frames a second.
struct FpsData {
  double MinFps = 0;
  double MaxFps = 0;
  double AvgFps = 0;
};
DESCRIBE(FpsData, MinFps, MaxFps, AvgFps)

}  // namespace ecs
