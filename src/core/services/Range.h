#pragma once

#include "core/services/IRandomProvider.h"
#include "engine/describe/Describe.h"

namespace core {

// A pair of numbers in settings, between which something is drawn.
struct Range {
  float min = 0;
  float max = 0;

  float Random(IRandomProvider& random) const { return random.Range(min, max); }
  bool operator==(const Range&) const = default;
};
DESCRIBE_AS(Vector, Range, min, max)

}  // namespace core
