#pragma once

#include "engine/base/Vector.h"

namespace engine {

// A rotation. Positive yaw turns +z towards +x, positive pitch looks down.
struct Quaternion {
  float X = 0;
  float Y = 0;
  float Z = 0;
  float W = 1;

  // Degrees, applied as roll (z), then pitch (x), then yaw (y).
  static Quaternion Euler(Vector3 degrees);
  static Quaternion Euler(float pitch, float yaw, float roll) { return Euler(Vector3{pitch, yaw, roll}); }
  static Quaternion AngleAxis(float degrees, Vector3 axis);
  // Looks along a direction. No direction, no rotation.
  static Quaternion LookRotation(Vector3 forward, Vector3 up = Vector3::Up());
  static Quaternion FromTo(Vector3 from, Vector3 to);

  // Each angle in [0, 360); reading, adding and writing back is stable.
  Vector3 EulerAngles() const;
  Quaternion Inverse() const { return {-X, -Y, -Z, W}; }
  Quaternion Normalized() const;

  bool operator==(const Quaternion&) const = default;
};

// First b, then a.
Quaternion operator*(Quaternion a, Quaternion b);
Vector3 operator*(Quaternion rotation, Vector3 point);

float Angle(Quaternion a, Quaternion b);  // degrees
// Both take the shortest way and hold the fraction within 0 and 1.
Quaternion Lerp(Quaternion from, Quaternion to, float fraction);
Quaternion Slerp(Quaternion from, Quaternion to, float fraction);
Quaternion RotateTowards(Quaternion from, Quaternion to, float mostDegrees);

}  // namespace engine
