#pragma once

#include "engine/base/Vector.h"

namespace engine {

// A box along the axes.
struct Bounds {
  Vector3 Center;
  Vector3 Size;

  static constexpr Bounds FromMinMax(Vector3 min, Vector3 max) { return {(min + max) / 2, max - min}; }

  constexpr Vector3 Extents() const { return Size / 2; }
  constexpr Vector3 Min() const { return Center - Extents(); }
  constexpr Vector3 Max() const { return Center + Extents(); }
  bool Contains(Vector3 point) const;
  void Encapsulate(Vector3 point);  // grows to hold it
  void Encapsulate(const Bounds& other);
  bool operator==(const Bounds&) const = default;
};

// On the ground, Y stands for the world's z.
struct Rect {
  float X = 0;
  float Y = 0;
  float Width = 0;
  float Height = 0;

  constexpr float Right() const { return X + Width; }
  constexpr float Top() const { return Y + Height; }
  constexpr Vector2 Center() const { return {X + Width / 2, Y + Height / 2}; }
  constexpr bool Contains(Vector2 p) const { return p.X >= X && p.X < Right() && p.Y >= Y && p.Y < Top(); }
  bool operator==(const Rect&) const = default;
};

}  // namespace engine
