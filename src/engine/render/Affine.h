#pragma once

#include "engine/base/Quaternion.h"
#include "engine/base/Vector.h"

namespace engine::render {

// A transform: the directions of its three axes, and its origin. It may turn, stretch and mirror.
struct Affine {
  Vector3 X = Vector3::Right();
  Vector3 Y = Vector3::Up();
  Vector3 Z = Vector3::Forward();
  Vector3 Origin;

  static Affine At(Vector3 position, Quaternion rotation, Vector3 scale = Vector3::One()) {
    return {rotation * Vector3{scale.X, 0, 0}, rotation * Vector3{0, scale.Y, 0},
            rotation * Vector3{0, 0, scale.Z}, position};
  }

  constexpr Vector3 Turn(Vector3 direction) const {
    return X * direction.X + Y * direction.Y + Z * direction.Z;
  }
  constexpr Vector3 operator*(Vector3 point) const { return Turn(point) + Origin; }
  constexpr Affine operator*(const Affine& first) const {
    return {Turn(first.X), Turn(first.Y), Turn(first.Z), *this * first.Origin};
  }

  // The corners of a mirrored triangle have to be put in the opposite order, or its back is drawn.
  constexpr bool IsMirrored() const { return Dot(Cross(X, Y), Z) < 0; }
};

}  // namespace engine::render
