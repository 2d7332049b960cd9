#pragma once

#include <optional>
#include <span>

#include "engine/base/Quaternion.h"
#include "engine/base/Subscription.h"
#include "engine/physics/Shape.h"
#include "engine/scene/Layers.h"
#include "engine/streams/Subject.h"

namespace engine::scene {
class Object;
}

namespace engine::physics {

class Collider;

struct Ray {
  Vector3 From;
  Vector3 Direction;  // of any length but zero, which meets nothing
  float Length = 0;
};

enum class Triggers { Hit, Ignore };

// Which colliders a query looks at.
struct Filter {
  std::optional<scene::Layers::Mask> Layers;  // without any, all but "Ignore Raycast"
  physics::Triggers Triggers = physics::Triggers::Hit;
  const scene::Object* Except = nullptr;  // with all below it
};

struct Hit {
  Vector3 Point;
  Vector3 Normal;
  float Distance = 0;
  Collider* Struck = nullptr;  // its Owner() is the object that was hit
};

// How a shape has sunk into a collider, and the shortest way out.
struct Overlap {
  Vector3 Out;
  float Depth = 0;
  Collider* With = nullptr;
};

// Where something stands. A point alone will do for what needs no rotation.
struct Place {
  Place(Vector3 position, Quaternion rotation = {}) : Position(position), Rotation(rotation) {}
  Vector3 Position;
  Quaternion Rotation;
};

// What is solid, and where. Queries see the colliders where their objects are now.
//
// Rays and moving shapes pass through what they start in. Shapes that overlap by up to two centimetres only
// touch.
class IPhysics {
 public:
  virtual ~IPhysics();

  std::optional<Hit> RayCast(const Ray& ray, const Filter& filter = {});
  virtual std::optional<Hit> Cast(const Shape& shape, const Ray& way, const Filter& filter = {}) = 0;
  // Each collider once, the nearest first; no more of them than the buffer holds. Gives the filled part.
  virtual std::span<Hit> CastAll(const Shape& shape, const Ray& way, const Filter& filter,
                                 std::span<Hit> buffer) = 0;

  // Gives how many there are, of which the buffer holds the first.
  virtual std::size_t FindOverlaps(const Shape& shape, const Place& place, const Filter& filter,
                                   std::span<Collider*> buffer) = 0;
  std::vector<Collider*> AllOverlaps(const Shape& shape, const Place& place, const Filter& filter);
  // The one that the shape overlaps most, however little that is.
  virtual std::optional<Overlap> DeepestOverlap(const Shape& shape, const Place& place,
                                                const Filter& filter = {}) = 0;

  Vector3 Gravity() const { return {0, -9.81f, 0}; }

  // The frame driver calls it after the fixed systems. It tells the trigger listeners.
  void Step();
  const streams::Subject<>& OnStep() const { return _onStep; }

  // A collider is part of the world while it keeps the token.
  virtual Subscription Add(Collider& collider) = 0;

 private:
  streams::Subject<> _onStep;
};

}  // namespace engine::physics
