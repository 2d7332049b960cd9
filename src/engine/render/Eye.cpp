#include "engine/render/Eye.h"

#include <cmath>

#include "engine/base/Maths.h"

namespace engine::render {

Vector2 Eye::HalfSizeAt(float distance) const {
  const float half =
      ParallelHeight > 0 ? ParallelHeight / 2 : distance * std::tan(FieldOfView / 2 / DegreesInRadian);
  return {half * Width / Height, half};
}

Vector3 Eye::ToScreen(Vector3 world) const {
  const Vector3 way = world - Place.Origin;
  float ahead = Dot(way, Place.Z);
  const float distance = ahead;
  if (std::abs(ahead) < 1e-5f)
    ahead = std::copysign(1e-5f, ahead);  // a point beside the eye would divide by 0
  const Vector2 half = HalfSizeAt(ahead);
  return {(Dot(way, Place.X) / half.X + 1) * Width / 2, (Dot(way, Place.Y) / half.Y + 1) * Height / 2,
          distance};
}

Vector3 Eye::ToWorld(Vector3 screen) const {
  const Vector2 half = HalfSizeAt(screen.Z);
  return Place * Vector3{(screen.X * 2 / Width - 1) * half.X, (screen.Y * 2 / Height - 1) * half.Y, screen.Z};
}

Ray Eye::Through(Vector2 viewport) const {
  const Vector2 half = HalfSizeAt(1);
  const float x = (viewport.X * 2 - 1) * half.X, y = (viewport.Y * 2 - 1) * half.Y;
  if (ParallelHeight > 0) return {Place * Vector3{x, y, 0}, Place.Z};
  return {Place.Origin, Place.Turn({x, y, 1}).Normalized()};
}

bool Eye::Sees(Vector3 center, float radius) const {
  const Vector3 way = center - Place.Origin;
  const float ahead = Dot(way, Place.Z);
  if (ahead + radius < Near || ahead - radius > Far) return false;
  const Vector2 half = HalfSizeAt(1);
  const float across = std::abs(Dot(way, Place.X)), along = std::abs(Dot(way, Place.Y));
  if (ParallelHeight > 0) return across - radius < half.X && along - radius < half.Y;
  // The distances from the slanted sides of the view.
  return across - ahead * half.X < radius * std::sqrt(1 + half.X * half.X) &&
         along - ahead * half.Y < radius * std::sqrt(1 + half.Y * half.Y);
}

}  // namespace engine::render
