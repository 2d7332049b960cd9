/*
 * Declares the IPhysics that searches the colliders of one world. They are kept in Bodies, which
 * is only named here, so those who include this header need not know it.
 */
#pragma once

#include <memory>

#include "engine/physics/IPhysics.h"

namespace engine::scene {
class World;
}

namespace engine::physics {

class Bodies;

// The colliders of a world.
class Physics final : public IPhysics {
 public:
  explicit Physics(scene::World& world);
  // Defined in the source file, where Bodies is complete; unique_ptr can't delete it otherwise.
  ~Physics() override;

  std::optional<Hit> Cast(const Shape& shape, const Ray& way, const Filter& filter = {}) override;
  std::span<Hit> CastAll(const Shape& shape, const Ray& way, const Filter& filter,
                         std::span<Hit> buffer) override;
  std::size_t FindOverlaps(const Shape& shape, const Place& place, const Filter& filter,
                           std::span<Collider*> buffer) override;
  std::optional<Overlap> DeepestOverlap(const Shape& shape, const Place& place,
                                        const Filter& filter = {}) override;
  Subscription Add(Collider& collider) override;

 private:
  // Not owned: the world has to outlive this object.
  scene::World& _world;
  std::unique_ptr<Bodies> _bodies;
};

}  // namespace engine::physics
