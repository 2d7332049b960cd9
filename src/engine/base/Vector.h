/*
 * Plain values for points, directions and grid places, with the arithmetic on them. The simple
 * operations are constexpr and written in place, while those that need roots, clamping or arc
 * tangents are only declared. Operands are passed by value, so a result may be assigned to one of
 * them.
 */
#pragma once

// Left-handed axes throughout: x right, y up, z forward.
namespace engine {

struct Vector2 {
  float X = 0;
  float Y = 0;

  float Length() const;
  Vector2 Normalized() const;  // a zero vector stays zero
  // Compares floats exactly, so two results that differ only by rounding are unequal.
  bool operator==(const Vector2&) const = default;
};

struct Vector3 {
  float X = 0;
  float Y = 0;
  float Z = 0;

  // A function, because a class cannot hold a constexpr member of its own, still incomplete type.
  static constexpr Vector3 Up() { return {0, 1, 0}; }
  static constexpr Vector3 Right() { return {1, 0, 0}; }
  static constexpr Vector3 Forward() { return {0, 0, 1}; }
  static constexpr Vector3 One() { return {1, 1, 1}; }

  float Length() const;
  // Spares the root when lengths are only compared; the limit must then be squared too, 25 for a
  // distance of 5.
  constexpr float LengthSquared() const { return X * X + Y * Y + Z * Z; }
  Vector3 Normalized() const;  // a zero vector stays zero
  // Leaves the part in the ground plane, which is shorter than the whole unless Y was 0.
  constexpr Vector3 Flat() const { return {X, 0, Z}; }

  constexpr Vector3& operator+=(Vector3 o) { return *this = {X + o.X, Y + o.Y, Z + o.Z}; }
  constexpr Vector3& operator-=(Vector3 o) { return *this = {X - o.X, Y - o.Y, Z - o.Z}; }
  constexpr Vector3& operator*=(float f) { return *this = {X * f, Y * f, Z * f}; }
  bool operator==(const Vector3&) const = default;
};

// A place on a grid.
struct Vector3Int {
  int X = 0;
  int Y = 0;
  int Z = 0;

  bool operator==(const Vector3Int&) const = default;
};

constexpr Vector2 operator+(Vector2 a, Vector2 b) {
  return {a.X + b.X, a.Y + b.Y};
}
constexpr Vector2 operator-(Vector2 a, Vector2 b) {
  return {a.X - b.X, a.Y - b.Y};
}
constexpr Vector2 operator*(Vector2 a, float f) {
  return {a.X * f, a.Y * f};
}
constexpr Vector2 operator/(Vector2 a, float f) {
  // Dividing by 0 gives infinities or NaN, which is why Normalized tests the length first.
  return {a.X / f, a.Y / f};
}

constexpr Vector3 operator+(Vector3 a, Vector3 b) {
  return {a.X + b.X, a.Y + b.Y, a.Z + b.Z};
}
constexpr Vector3 operator-(Vector3 a, Vector3 b) {
  return {a.X - b.X, a.Y - b.Y, a.Z - b.Z};
}
constexpr Vector3 operator-(Vector3 a) {
  return {-a.X, -a.Y, -a.Z};
}
constexpr Vector3 operator*(Vector3 a, float f) {
  return {a.X * f, a.Y * f, a.Z * f};
}
constexpr Vector3 operator*(float f, Vector3 a) {
  return a * f;
}
constexpr Vector3 operator/(Vector3 a, float f) {
  return {a.X / f, a.Y / f, a.Z / f};
}
// Multiplies part by part without adding up: {1, 2, 3} by {2, 2, 0} gives {2, 4, 0}.
constexpr Vector3 Scaled(Vector3 a, Vector3 by) {
  return {a.X * by.X, a.Y * by.Y, a.Z * by.Z};
}

// Overflow of an int is undefined, so the sums must stay within its range.
constexpr Vector3Int operator+(Vector3Int a, Vector3Int b) {
  return {a.X + b.X, a.Y + b.Y, a.Z + b.Z};
}
constexpr Vector3Int operator-(Vector3Int a, Vector3Int b) {
  return {a.X - b.X, a.Y - b.Y, a.Z - b.Z};
}

constexpr float Dot(Vector3 a, Vector3 b) {
  // 0 at a right angle and negative beyond it; the lengths of both vectors are factors in it.
  return a.X * b.X + a.Y * b.Y + a.Z * b.Z;
}
constexpr Vector3 Cross(Vector3 a, Vector3 b) {
  // Swapping a and b flips the sign. Cross(Up, Forward) is Right, since only 1 * 1 in the first
  // part remains.
  return {a.Y * b.Z - a.Z * b.Y, a.Z * b.X - a.X * b.Z, a.X * b.Y - a.Y * b.X};
}
float Distance(Vector3 a, Vector3 b);
float Distance(Vector2 a, Vector2 b);

// The fraction is held within 0 and 1.
Vector3 Lerp(Vector3 from, Vector3 to, float fraction);
// Goes by distance, not by fraction: from 0 towards 10 on one axis, 4 gives 4 and 12 gives 10.
Vector3 MoveTowards(Vector3 from, Vector3 to, float mostDistance);

// Degrees. A zero vector has no direction: the angle is 0.
float Angle(Vector3 a, Vector3 b);
float AngleAboutUp(Vector3 from, Vector3 to);  // positive towards +x when looking along +z
float AngleInPlane(Vector2 from, Vector2 to);  // counter-clockwise positive

}  // namespace engine
