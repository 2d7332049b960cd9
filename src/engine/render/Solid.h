#pragma once

#include <vector>

#include "engine/base/Random.h"
#include "engine/render/Recipe.h"

namespace engine::render {

// A flat piece of paper. Seen from outside, its corners go round clockwise.
struct Face {
  static constexpr int End = -1;  // top or bottom
  static constexpr int FirstCut = -2;

  std::vector<Vector3> Corners;
  int Side = 0;  // which one in turn, or End, or FirstCut and downwards
};

using Solid = std::vector<Face>;

// The primitive that a part describes, standing on the origin and not yet put in its place.
// Throws an ArgumentError when the part's numbers make no shape.
Solid MakeSolid(const Part& part, int sides, Random& random);

}  // namespace engine::render
