/*
 * Holds the vector functions that need roots, clamping or arc tangents. The angles come from atan2
 * with a sine and a cosine term that share the same factor, so the vectors need not have length 1.
 */
#include "engine/base/Vector.h"

#include <cmath>

#include "engine/base/Maths.h"

namespace engine {

float Vector2::Length() const {
  return std::hypot(X, Y);
}

Vector2 Vector2::Normalized() const {
  const float length = Length();
  return length > 0 ? *this / length : Vector2{};
}

float Vector3::Length() const {
  return std::sqrt(LengthSquared());
}

Vector3 Vector3::Normalized() const {
  const float length = Length();
  return length > 0 ? *this / length : Vector3{};
}

float Distance(Vector3 a, Vector3 b) {
  return (a - b).Length();
}
float Distance(Vector2 a, Vector2 b) {
  return (a - b).Length();
}

Vector3 Lerp(Vector3 from, Vector3 to, float fraction) {
  return from + (to - from) * Clamp01(fraction);
}

Vector3 MoveTowards(Vector3 from, Vector3 to, float mostDistance) {
  const Vector3 way = to - from;
  const float length = way.Length();
  // Within reach the target itself is returned, free of rounding. The test for 0 matters for a
  // negative distance, which moves away from the target.
  return length <= mostDistance || length == 0 ? to : from + way * (mostDistance / length);
}

float Angle(Vector3 a, Vector3 b) {
  // The arc tangent stays exact where the cosine of a small angle rounds to 1.
  return std::atan2(Cross(a, b).Length(), Dot(a, b)) * DegreesInRadian;
}

float AngleAboutUp(Vector3 from, Vector3 to) {
  // From +z to +x the terms are 1 and 0, which gives 90 degrees.
  return std::atan2(from.Z * to.X - from.X * to.Z, from.X * to.X + from.Z * to.Z) * DegreesInRadian;
}

float AngleInPlane(Vector2 from, Vector2 to) {
  return std::atan2(from.X * to.Y - from.Y * to.X, from.X * to.X + from.Y * to.Y) * DegreesInRadian;
}

}  // namespace engine
