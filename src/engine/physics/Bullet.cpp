/*
 * Builds the Bullet shape for each kind of Shape. std::visit picks the overload of Make, and
 * MakeBulletShape then sets the same small margin on the result. The caller owns the shape, which
 * for a mesh also holds the triangles it refers to.
 */
#include "engine/physics/Bullet.h"

namespace engine::physics {
namespace {

// Bullet refers to the triangles and does not keep them.
struct Triangles {
  explicit Triangles(const Mesh& mesh) {
    const auto point = [&](std::size_t i) { return ToBullet(mesh.Points[mesh.Triangles[i]]); };
    for (std::size_t i = 0; i + 2 < mesh.Triangles.size(); i += 3)
      List.addTriangle(point(i), point(i + 1), point(i + 2));
  }
  btTriangleMesh List;
};
// The order of the bases matters: List is built before the shape that reads it and destroyed after
// it.
struct MeshShape : Triangles, btBvhTriangleMeshShape {
  explicit MeshShape(const Mesh& mesh) : Triangles(mesh), btBvhTriangleMeshShape(&List, true) {}
  BT_DECLARE_ALIGNED_ALLOCATOR();
};

struct Make {
  using Made = std::unique_ptr<btCollisionShape>;
  Made operator()(const Box& box) const { return std::make_unique<btBoxShape>(ToBullet(box.Size / 2)); }
  Made operator()(const Sphere& sphere) const { return std::make_unique<btSphereShape>(sphere.Radius); }
  Made operator()(const Capsule& capsule) const {
    // Bullet measures a capsule between the centres of its round ends. Height 2 and radius 0.5
    // give 1; with that radius a height of 1 or less gives 0, a sphere.
    const float straight = std::max(capsule.Height - 2 * capsule.Radius, 0.0f);
    return std::make_unique<btCapsuleShape>(capsule.Radius, straight);
  }
  Made operator()(const Ramp& ramp) const {
    auto hull = std::make_unique<btConvexHullShape>();
    // With false the bounds are not worked out again for each point, but once at the end.
    for (const Vector3 point : FacesOf(ramp).Points) hull->addPoint(ToBullet(point), false);
    hull->recalcLocalAabb();
    return hull;
  }
  Made operator()(const Mesh& mesh) const { return std::make_unique<MeshShape>(mesh); }
  Made operator()(const Plane&) const { return std::make_unique<btStaticPlaneShape>(btVector3(0, 1, 0), 0); }
};

}  // namespace

std::unique_ptr<btCollisionShape> MakeBulletShape(const Shape& shape) {
  auto made = std::visit(Make{}, shape);
  // More rounds off corners and lets thin things grow; with less, flat sides sometimes miss each other.
  made->setMargin(0.001f);
  return made;
}

}  // namespace engine::physics
