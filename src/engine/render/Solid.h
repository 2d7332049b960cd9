#pragma once

#include <vector>

#include "engine/base/Random.h"
#include "engine/render/Blueprint.h"

namespace engine::render {

// A flat face of a solid. Seen from outside, its corners are in clockwise order.
struct Face {
  static constexpr int End = -1;  // top or bottom
  static constexpr int FirstCut = -2;

  std::vector<Vector3> Corners;
  int Side = 0;  // counts the sides in turn; or End; or FirstCut, and one less for each further cut
};

using Solid = std::vector<Face>;

// The primitive that a part describes. It stands on the origin.
// Throws an ArgumentError when the part's numbers make no shape.
Solid MakeSolid(const Part& part, int sides, Random& random);

}  // namespace engine::render
