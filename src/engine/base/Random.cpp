/*
 * Draws its numbers from one 64-bit state that moves on with each draw, so the order of calls
 * decides who gets which number.
 */
#include "engine/base/Random.h"

#include <cmath>
#include <utility>

#include "engine/base/Maths.h"

namespace engine {

void Random::Seed(std::uint64_t seed) {
  _state = seed;
}

// SplitMix64: small, fast, and the same on every machine, unlike the library's distributions.
std::uint64_t Random::Next() {
  std::uint64_t z = _state += 0x9E3779B97F4A7C15u;
  z = (z ^ z >> 30) * 0xBF58476D1CE4E5B9u;
  z = (z ^ z >> 27) * 0x94D049BB133111EBu;
  return z ^ z >> 31;
}

float Random::Value() {
  return static_cast<float>(Next() >> 40) / static_cast<float>((1 << 24) - 1);
}

int Random::Range(int least, int end) {
  // No draw happens here, so the state stays put, and the remainder below cannot divide by 0.
  if (least == end) return least;
  if (least > end) std::swap(least, end);
  // In 64 bits even INT_MIN to INT_MAX fits, a span that overflows an int.
  const std::uint64_t count = static_cast<std::uint64_t>(static_cast<std::int64_t>(end) - least);
  return static_cast<int>(least + static_cast<std::int64_t>(Next() % count));
}

float Random::Range(float least, float most) {
  return least + (most - least) * Value();
}

Vector2 Random::InsideUnitCircle() {
  const float angle = 2 * Pi * Value();
  // The root evens out the area: a quarter of the points fall within radius 0.5.
  const float radius = std::sqrt(Value());
  return {radius * std::cos(angle), radius * std::sin(angle)};
}

}  // namespace engine
