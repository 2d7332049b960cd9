#pragma once

#include <btBulletCollisionCommon.h>

#include <memory>

#include "engine/physics/IPhysics.h"

// Our measures in Bullet's terms. Only the sources of this folder include it.
namespace engine::physics {

inline btVector3 ToBullet(Vector3 v) {
  return {v.X, v.Y, v.Z};
}
inline Vector3 FromBullet(const btVector3& v) {
  return {v.x(), v.y(), v.z()};
}
inline btTransform ToBullet(const Place& place) {
  const Quaternion r = place.Rotation;
  return btTransform(btQuaternion(r.X, r.Y, r.Z, r.W), ToBullet(place.Position));
}

std::unique_ptr<btCollisionShape> MakeBulletShape(const Shape& shape);

// A shape that looks around without being part of the world.
class Probe {
 public:
  Probe(const Shape& shape, const Place& place) : _shape(MakeBulletShape(shape)) {
    _object.setCollisionShape(_shape.get());
    _object.setWorldTransform(ToBullet(place));
  }
  btCollisionObject& Object() { return _object; }
  // Null for a mesh or a plane, which can't move.
  const btConvexShape* Convex() const {
    return _shape->isConvex() ? static_cast<const btConvexShape*>(_shape.get()) : nullptr;
  }

 private:
  std::unique_ptr<btCollisionShape> _shape;
  btCollisionObject _object;
};

}  // namespace engine::physics
