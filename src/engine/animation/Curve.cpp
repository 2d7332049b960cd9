/*
 * Reads a curve by finding the two points around the input and interpolating between them.
 */
#include "engine/animation/Curve.h"

#include <algorithm>

namespace engine::animation {

float Curve::At(float input) const {
  if (Points.empty()) return 0;
  // Points must be sorted by X. Between (0, 0) and (2, 10), input 1 gives 5.
  const auto next = std::upper_bound(Points.begin(), Points.end(), input,
                                     [](float value, const Vector2& point) { return value < point.X; });
  if (next == Points.begin()) return Points.front().Y;
  if (next == Points.end()) return Points.back().Y;
  const Vector2 last = *std::prev(next);
  return last.Y + (next->Y - last.Y) * (input - last.X) / (next->X - last.X);
}

}  // namespace engine::animation
