/*
 * Builds the simpler queries out of the virtual ones and passes each step on to its subject.
 */
#include "engine/physics/IPhysics.h"

namespace engine::physics {

IPhysics::~IPhysics() = default;

std::optional<Hit> IPhysics::RayCast(const Ray& ray, const Filter& filter) {
  return Cast(Sphere{0}, ray, filter);
}

std::vector<Collider*> IPhysics::AllOverlaps(const Shape& shape, const Place& place, const Filter& filter) {
  // With 20 overlaps the first call fills 16 and returns 20, so a second one fills all.
  std::vector<Collider*> found(16);
  const std::size_t count = FindOverlaps(shape, place, filter, found);
  const bool fitted = count <= found.size();
  found.resize(count);
  if (!fitted) FindOverlaps(shape, place, filter, found);
  return found;
}

void IPhysics::Step() {
  _onStep.Fire();
}

}  // namespace engine::physics
