/*
 * Tests and grows boxes by their corners, though a box is stored as centre and size; points on its
 * faces count as inside.
 */
#include "engine/base/Bounds.h"

#include <algorithm>

namespace engine {

bool Bounds::Contains(Vector3 point) const {
  const Vector3 min = Min(), max = Max();
  return point.X >= min.X && point.X <= max.X && point.Y >= min.Y && point.Y <= max.Y && point.Z >= min.Z &&
         point.Z <= max.Z;
}

void Bounds::Encapsulate(Vector3 point) {
  Encapsulate(Bounds{point, {}});
}

void Bounds::Encapsulate(const Bounds& other) {
  // Along one axis, a box from 0 to 2 that takes in 5 gets centre 2.5 and size 5.
  const Vector3 min = Min(), max = Max(), otherMin = other.Min(), otherMax = other.Max();
  *this = FromMinMax({std::min(min.X, otherMin.X), std::min(min.Y, otherMin.Y), std::min(min.Z, otherMin.Z)},
                     {std::max(max.X, otherMax.X), std::max(max.Y, otherMax.Y), std::max(max.Z, otherMax.Z)});
}

}  // namespace engine
