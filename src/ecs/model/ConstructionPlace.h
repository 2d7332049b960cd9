/*
 * Gives whole-number grid cells the arithmetic of vectors, together with a range check, a text
 * form and a hash. The operators return new values and leave their operands alone. None of them
 * checks the range, so a sum can lie outside the grid until InRange is asked.
 */
#pragma once

#include <string>

#include "engine/base/Maths.h"
#include "engine/describe/Describe.h"

namespace ecs {

// A cell of the building grid on the balloon's deck.
struct ConstructionPlace {
  int X = 0;
  int Y = 0;
  int Z = 0;

  static constexpr ConstructionPlace Zero() { return {}; }
  static constexpr ConstructionPlace One() { return {1, 1, 1}; }
  static constexpr ConstructionPlace Up() { return {0, 1, 0}; }
  static constexpr ConstructionPlace Down() { return {0, -1, 0}; }
  static constexpr ConstructionPlace Forward() { return {0, 0, 1}; }
  static constexpr ConstructionPlace Back() { return {0, 0, -1}; }
  static constexpr ConstructionPlace Right() { return {1, 0, 0}; }
  static constexpr ConstructionPlace Left() { return {-1, 0, 0}; }

  // The squared length, which needs no root and stays exact: (1, 2, 2) gives 9. For cells in range
  // it is at most 120000.
  constexpr int SqrMagnitude() const { return X * X + Y * Y + Z * Z; }
  // The grid has 200 cells to each side of the middle.
  constexpr bool InRange() const {
    // The lower end belongs to the grid and the upper does not: -200 fits, 200 does not, which
    // makes 400 cells along each axis.
    constexpr auto fits = [](int cell) { return cell >= -200 && cell < 200; };
    return fits(X) && fits(Y) && fits(Z);
  }
  std::string ToString() const {
    return "X: " + std::to_string(X) + ", Y: " + std::to_string(Y) + ", Z: " + std::to_string(Z);
  }

  bool operator==(const ConstructionPlace&) const = default;
};
DESCRIBE_AS(Cell, ConstructionPlace, X, Y, Z)

constexpr ConstructionPlace operator+(ConstructionPlace a, ConstructionPlace b) {
  return {a.X + b.X, a.Y + b.Y, a.Z + b.Z};
}
constexpr ConstructionPlace operator-(ConstructionPlace a, ConstructionPlace b) {
  return {a.X - b.X, a.Y - b.Y, a.Z - b.Z};
}
constexpr ConstructionPlace operator-(ConstructionPlace a) {
  return {-a.X, -a.Y, -a.Z};
}
constexpr ConstructionPlace operator*(int times, ConstructionPlace a) {
  return {times * a.X, times * a.Y, times * a.Z};
}
constexpr ConstructionPlace operator*(ConstructionPlace a, int times) {
  return times * a;
}
// Whole-number division rounds towards zero, so 3 / 2 gives 1 and -3 / 2 gives -1. The divisor
// must not be 0.
constexpr ConstructionPlace operator/(ConstructionPlace a, int divisor) {
  return {a.X / divisor, a.Y / divisor, a.Z / divisor};
}

}  // namespace ecs

// Lets a place be the key of an unordered container. It uses the same three numbers as the
// comparison, so equal places have equal hashes.
template <>
struct std::hash<ecs::ConstructionPlace> {
  std::size_t operator()(ecs::ConstructionPlace place) const noexcept {
    using engine::WrappingMultiply;
    // Multiplying between the steps makes the order of the coordinates count. For (1, 2, 3): 397 ^
    // 2 is 399, times 397 is 158403, and ^ 3 gives 158400. The multiplication has to wrap, because
    // overflow of a plain int is undefined.
    return static_cast<std::size_t>(WrappingMultiply(WrappingMultiply(place.X, 397) ^ place.Y, 397) ^
                                    place.Z);
  }
};
