#pragma once

#include "engine/describe/Describe.h"

namespace ecs {

// A cell of the building grid on the balloon's deck.
struct ConstructionPlace {
  int X = 0;
  int Y = 0;
  int Z = 0;

  bool operator==(const ConstructionPlace&) const = default;
};
DESCRIBE_AS(Cell, ConstructionPlace, X, Y, Z)

}  // namespace ecs
