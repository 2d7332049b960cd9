#pragma once

#include <variant>
#include <vector>

#include "engine/base/Vector.h"

// Solid forms. Each is centred on the point where it is put.
namespace engine::physics {

struct Box {
  Vector3 Size = Vector3::One();
};

struct Sphere {
  float Radius = 0.5f;
};

struct Capsule {  // upright; the height counts both round ends
  float Radius = 0.5f;
  float Height = 2;
};

struct Ramp {  // a wedge, rising from nothing at its back to the full height in front
  Vector3 Size = Vector3::One();
};

struct Mesh {  // three points make a triangle, clockwise when seen from outside
  std::vector<Vector3> Points;
  std::vector<int> Triangles;
};

struct Plane {};  // endless ground, solid below

using Shape = std::variant<Box, Sphere, Capsule, Ramp, Mesh, Plane>;

// Round shapes stay round.
Shape Resized(const Shape& shape, Vector3 by);

// The faces of a shape. A round one counts as the eight-sided column around it.
Mesh FacesOf(const Shape& shape);

}  // namespace engine::physics
