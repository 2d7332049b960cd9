/*
 * Builds, combines and blends rotations held as quaternions. AngleAxis and FromAxes are the two
 * basic ways in, and Euler, LookRotation and FromTo lean on them. Blending goes through Mix, which
 * brings the result back to length 1. The formulas for turning points, for angles and for Slerp
 * hold only for that length. A quaternion and its negative are the same rotation, which is why
 * several methods look at the sign of a dot product or of W.
 */
#include "engine/base/Quaternion.h"

#include <cmath>

#include "engine/base/Maths.h"

namespace engine {
namespace {

float Dot(Quaternion a, Quaternion b) {
  return a.X * b.X + a.Y * b.Y + a.Z * b.Z + a.W * b.W;
}

Quaternion Mix(Quaternion a, float ofA, Quaternion b, float ofB) {
  return Quaternion{a.X * ofA + b.X * ofB, a.Y * ofA + b.Y * ofB, a.Z * ofA + b.Z * ofB,
                    a.W * ofA + b.W * ofB}
      .Normalized();
}

// The rotation whose axes these are.
Quaternion FromAxes(Vector3 right, Vector3 up, Vector3 forward) {
  // The trace is 4 * W * W - 1. Each branch takes the root for a component that is well away from
  // 0, because s, four times that component, divides the others. With no turn the trace is 3, s is
  // 4 and W is 1; a half turn about X has trace -1 and takes the second branch.
  const float trace = right.X + up.Y + forward.Z;
  Quaternion q;
  if (trace > 0) {
    const float s = std::sqrt(trace + 1) * 2;
    q = {(up.Z - forward.Y) / s, (forward.X - right.Z) / s, (right.Y - up.X) / s, s / 4};
  } else if (right.X > up.Y && right.X > forward.Z) {
    const float s = std::sqrt(1 + right.X - up.Y - forward.Z) * 2;
    q = {s / 4, (up.X + right.Y) / s, (forward.X + right.Z) / s, (up.Z - forward.Y) / s};
  } else if (up.Y > forward.Z) {
    const float s = std::sqrt(1 + up.Y - right.X - forward.Z) * 2;
    q = {(up.X + right.Y) / s, s / 4, (forward.Y + up.Z) / s, (forward.X - right.Z) / s};
  } else {
    const float s = std::sqrt(1 + forward.Z - right.X - up.Y) * 2;
    q = {(forward.X + right.Z) / s, (forward.Y + up.Z) / s, s / 4, (right.Y - up.X) / s};
  }
  return q.Normalized();
}

}  // namespace

Quaternion Quaternion::Euler(Vector3 degrees) {
  // The right factor acts first: the turn about Z, then X, then Y. Another order gives another
  // rotation.
  return AngleAxis(degrees.Y, Vector3::Up()) * AngleAxis(degrees.X, Vector3::Right()) *
         AngleAxis(degrees.Z, Vector3::Forward());
}

Quaternion Quaternion::AngleAxis(float degrees, Vector3 axis) {
  // A quaternion holds the sine and cosine of half the angle, in radians.
  const float half = degrees / DegreesInRadian / 2;
  const Vector3 part = axis.Normalized() * std::sin(half);
  return {part.X, part.Y, part.Z, std::cos(half)};
}

Quaternion Quaternion::LookRotation(Vector3 forward, Vector3 up) {
  const Vector3 z = forward.Normalized();
  if (z == Vector3{}) return {};
  Vector3 x = Cross(up, z).Normalized();
  // x has a length of about 1, or 0 when up and z are parallel; 0.5 tells the two apart.
  if (x.LengthSquared() < 0.5f) return FromTo(Vector3::Forward(), z);  // straight up or down: no "up" to keep
  // The up axis is worked out anew, since the one handed in need not be at a right angle to z.
  return FromAxes(x, Cross(z, x), z);
}

Quaternion Quaternion::FromTo(Vector3 from, Vector3 to) {
  const Vector3 a = from.Normalized();
  const Vector3 b = to.Normalized();
  const float cosine = engine::Dot(a, b);
  if (cosine > -0.999999f) {
    const Vector3 axis = Cross(a, b);
    // Adding 1 to the cosine halves the angle once normalized: at 90 degrees the axis has length 1
    // and W is 1, which becomes 0.707, the cosine of 45 degrees.
    return Quaternion{axis.X, axis.Y, axis.Z, 1 + cosine}.Normalized();
  }
  // For opposite directions the cross product and 1 + cosine both vanish, so a half turn about
  // some axis at a right angle to a is used. The side is chosen not to lie along a.
  const Vector3 side = std::abs(a.X) < 0.9f ? Vector3::Right() : Vector3::Up();
  return AngleAxis(180, Cross(a, side));
}

Vector3 Quaternion::EulerAngles() const {
  // Rounding can push the sine just past 1, where asin gives not-a-number.
  const float sinPitch = Clamp(2 * (W * X - Y * Z), -1.0f, 1.0f);
  if (std::abs(sinPitch) > 0.99999f) {  // looking straight up or down, yaw and roll are one turn
    const float yaw = std::atan2(2 * (W * Y - X * Z), 1 - 2 * (Y * Y + Z * Z));
    // The whole turn is given to yaw and roll stays 0. A pitch of -90 comes back as 270.
    return {WholeTurn(std::copysign(90.0f, sinPitch)), WholeTurn(yaw * DegreesInRadian), 0};
  }
  return {WholeTurn(std::asin(sinPitch) * DegreesInRadian),
          WholeTurn(std::atan2(2 * (W * Y + X * Z), 1 - 2 * (X * X + Y * Y)) * DegreesInRadian),
          WholeTurn(std::atan2(2 * (W * Z + X * Y), 1 - 2 * (X * X + Z * Z)) * DegreesInRadian)};
}

Quaternion Quaternion::Normalized() const {
  const float length = std::sqrt(Dot(*this, *this));
  return length > 0 ? Quaternion{X / length, Y / length, Z / length, W / length} : Quaternion{};
}

Quaternion operator*(Quaternion a, Quaternion b) {
  return {a.W * b.X + a.X * b.W + a.Y * b.Z - a.Z * b.Y, a.W * b.Y + a.Y * b.W + a.Z * b.X - a.X * b.Z,
          a.W * b.Z + a.Z * b.W + a.X * b.Y - a.Y * b.X, a.W * b.W - a.X * b.X - a.Y * b.Y - a.Z * b.Z};
}

Vector3 operator*(Quaternion rotation, Vector3 point) {
  const Vector3 axis{rotation.X, rotation.Y, rotation.Z};
  // Gives the same as rotation * point * inverse with fewer multiplications, but only for a
  // rotation of length 1.
  const Vector3 turned = 2 * Cross(axis, point);
  return point + rotation.W * turned + Cross(axis, turned);
}

float Angle(Quaternion a, Quaternion b) {
  const Quaternion between = a.Inverse() * b;
  // The absolute W picks the shorter way, so the result lies between 0 and 180. atan2 stays exact
  // for tiny angles, where acos would not.
  return 2 * std::atan2(Vector3{between.X, between.Y, between.Z}.Length(), std::abs(between.W)) *
         DegreesInRadian;
}

Quaternion Lerp(Quaternion from, Quaternion to, float fraction) {
  const float f = Clamp01(fraction);
  // A negative dot product means that to lies on the far side; flipping its weight blends the
  // short way round.
  return Mix(from, 1 - f, to, Dot(from, to) < 0 ? -f : f);
}

Quaternion Slerp(Quaternion from, Quaternion to, float fraction) {
  const float f = Clamp01(fraction);
  const float cosine = Dot(from, to);
  // Close together, sin(angle) nears 0 and the divisions below lose their precision, while Lerp
  // gives almost the same.
  if (std::abs(cosine) > 0.9995f) return Lerp(from, to, f);
  const float angle = std::acos(std::abs(cosine));
  const float ofTo = std::sin(f * angle) / std::sin(angle);
  return Mix(from, std::sin((1 - f) * angle) / std::sin(angle), to, cosine < 0 ? -ofTo : ofTo);
}

Quaternion RotateTowards(Quaternion from, Quaternion to, float mostDegrees) {
  const float angle = Angle(from, to);
  // With 90 degrees to go and at most 30 allowed, the fraction is a third. The test for 0 prevents
  // a division by it when mostDegrees is negative; otherwise a negative limit is clamped to
  // fraction 0 and stays at from.
  return angle <= mostDegrees || angle == 0 ? to : Slerp(from, to, mostDegrees / angle);
}

}  // namespace engine
