#pragma once

#include <vector>

#include "engine/base/Vector.h"
#include "engine/describe/Describe.h"

namespace engine::animation {

// A line through points (input, output), straight between them and constant beyond the ends.
// Files write it as the list of its points.
struct Curve {
  std::vector<Vector2> Points;

  float At(float input) const;
};

}  // namespace engine::animation

template <>
struct engine::describe::TypeFor<engine::animation::Curve>
    : engine::describe::TypeFor<std::vector<engine::Vector2>> {};
