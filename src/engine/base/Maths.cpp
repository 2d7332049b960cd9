/*
 * Rounds, converts and compares floats with the edge cases settled by hand.
 */
#include "engine/base/Maths.h"

#include <algorithm>
#include <cmath>
#include <limits>

namespace engine {

float RoundToEven(float value) {
  const float floor = std::floor(value);
  const float rest = value - floor;
  if (rest != 0.5f) return rest < 0.5f ? floor : floor + 1;
  // Exactly halfway: 2.5 has the even floor 2 and keeps it, 3.5 goes up to 4.
  return std::fmod(floor, 2.0f) == 0 ? floor : floor + 1;
}

int RoundToInt(float value) {
  return ToInt(RoundToEven(value));
}

int ToInt(float value) {
  if (std::isnan(value)) return 0;
  // The limit is 2^31, as a float cannot hold the largest int; casting from there on would be
  // undefined.
  if (value >= 2147483648.0f) return std::numeric_limits<int>::max();
  if (value <= -2147483648.0f) return std::numeric_limits<int>::min();
  return static_cast<int>(value);
}

bool AboutEqual(float a, float b) {
  const float larger = std::max(std::abs(a), std::abs(b));
  // Equality comes first because the difference of two equal infinities is not a number.
  return a == b ||
         std::abs(b - a) < std::max(0.000001f * larger, 8 * std::numeric_limits<float>::denorm_min());
}

float WholeTurn(float degrees) {
  const float rest = std::fmod(degrees, 360.0f);
  const float turn = rest < 0 ? rest + 360 : rest;
  return turn < 360 ? turn : 0;  // a tiny negative angle rounds up to 360
}

}  // namespace engine
