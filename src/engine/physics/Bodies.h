#pragma once

#include <btBulletCollisionCommon.h>

#include <memory>
#include <unordered_map>
#include <vector>

#include "engine/physics/Collider.h"
#include "engine/scene/World.h"

namespace engine::physics {

// The colliders as Bullet's bodies. Objects that have moved are brought up to date before each query.
class Bodies {
 public:
  explicit Bodies(scene::World& world);
  ~Bodies();

  Subscription Add(Collider& collider);
  btCollisionWorld& Now();

 private:
  struct Body;

  void Remove(const Body& body);

  scene::World& _world;
  btDefaultCollisionConfiguration _configuration;
  btCollisionDispatcher _dispatcher;
  btDbvtBroadphase _tree;
  btCollisionWorld _space;
  std::unordered_map<const scene::Object*, std::vector<std::shared_ptr<Body>>> _bodies;
  std::vector<scene::Object*> _moved;
};

}  // namespace engine::physics
