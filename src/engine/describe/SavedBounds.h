#pragma once

#include "engine/describe/Describe.h"

namespace engine::describe {

// A box as saved games write it. Only the first three count when it is read.
struct SavedBounds {
  Vector3 Center;
  Vector3 Size;
  Vector3 Extents;
  Vector3 Min;
  Vector3 Max;

  static SavedBounds From(const Bounds& box) {
    return {box.Center, box.Size, box.Extents(), box.Min(), box.Max()};
  }
  Bounds ToBounds() const { return {Center, Extents == Vector3{} ? Size : Extents * 2}; }
};
MARKS(SavedBounds, {.Of = "Center", .Key = "center"}, {.Of = "Size", .Key = "size"},
      {.Of = "Extents", .Key = "extents"}, {.Of = "Min", .Key = "min", .ReadOnly = true},
      {.Of = "Max", .Key = "max", .ReadOnly = true})
DESCRIBE(SavedBounds, Center, Size, Extents, Min, Max)

}  // namespace engine::describe
