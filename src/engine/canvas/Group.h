#pragma once

#include "engine/describe/Describe.h"
#include "engine/scene/Object.h"

namespace engine::canvas {

// Holds for its element and everything below it, together with the groups above.
class Group : public scene::Script {
 public:
  float Alpha = 1;            // at 0 it takes no touches either
  bool Clickable = true;      // its controls work
  bool BlocksTouches = true;  // false: touches reach what lies below
};
MARKS(Group, {.MayMiss = true})
DESCRIBE_FIELDS(Group, Alpha, Clickable, BlocksTouches)

}  // namespace engine::canvas
