/*
 * Holds what the colliders share and refuses mesh settings that make no whole triangles.
 */
#include "engine/physics/Collider.h"

#include <algorithm>

#include "engine/base/Errors.h"

namespace engine::physics {
namespace {

Mesh Checked(const MeshColliderSettings& settings) {
  const int points = static_cast<int>(settings.Points.size());
  const auto known = [&](int point) { return point >= 0 && point < points; };
  // Four points allow the numbers 0 to 3, so a 4 or a -1 throws, and so does a list of seven
  // numbers.
  if (settings.Triangles.empty() || settings.Triangles.size() % 3 != 0 ||
      !std::all_of(settings.Triangles.begin(), settings.Triangles.end(), known))
    throw ArgumentError("A mesh collider needs triangles of three of its points each");
  return {settings.Points, settings.Triangles};
}

}  // namespace

Collider::Collider(IPhysics& physics, const physics::Shape& shape, Vector3 center, bool isTrigger,
                   Quaternion turn)
    : _physics(physics), _shape(shape), _center(center), _turn(turn), _isTrigger(isTrigger) {}

// Checked runs before the base is built, so bad settings throw before there is a collider.
MeshCollider::MeshCollider(IPhysics& physics, const MeshColliderSettings& settings)
    : Collider(physics, Checked(settings), {}, false) {}

}  // namespace engine::physics
