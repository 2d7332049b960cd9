/*
 * Keeps one Bullet object for each added Collider and hands out the collision world they are in.
 * Add shares a body between the list and a Subscription, whose end takes the body out again
 * through Remove. A moved object's pose is written when Now is called, not when it moves, so a
 * query must get the world from there each time.
 */
#include "engine/physics/Bodies.h"

#include "engine/physics/Bullet.h"

namespace engine::physics {
namespace {

btDefaultCollisionConstructionInfo FewContacts() {
  btDefaultCollisionConstructionInfo info;
  info.m_defaultMaxPersistentManifoldPoolSize = 64;  // they live only as long as one query
  info.m_defaultMaxCollisionAlgorithmPoolSize = 64;
  return info;
}

}  // namespace

struct Bodies::Body final : Subscribed {
  Body(Bodies& bodies, Collider& collider) : Owner(bodies), Followed(collider) {
    // Leads from a Bullet object found by a query back to its Collider.
    Object.setUserPointer(&collider);
    TakeShape();
    Object.setWorldTransform(ToBullet(Followed.Place()));
  }
  void TakeShape() {
    Scale = Followed.Owner().Scale();
    Shape = MakeBulletShape(Followed.Shape());
    Object.setCollisionShape(Shape.get());
  }
  void Follow() {
    // The scale is built into the shape, so a new one needs a new shape, while position and
    // rotation only need the transform.
    if (Followed.Owner().Scale() != Scale) TakeShape();
    Object.setWorldTransform(ToBullet(Followed.Place()));
    // Queries find bodies by these bounds first, so they must follow the move.
    Owner._space.updateSingleAabb(&Object);
  }
  void Ended() override { Owner.Remove(*this); }

  Bodies& Owner;
  Collider& Followed;
  Vector3 Scale;
  std::unique_ptr<btCollisionShape> Shape;
  btCollisionObject Object;
};

Bodies::Bodies(scene::World& world)
    : _world(world),
      _configuration(FewContacts()),
      _dispatcher(&_configuration),
      _space(&_dispatcher, &_tree, &_configuration) {
  _tree.m_deferedcollide = true;  // contacts between bodies are not needed
  _space.setForceUpdateAllAabbs(false);
}

Bodies::~Bodies() {
  for (const auto& [object, bodies] : _bodies)
    for (const auto& body : bodies) {
      // The Subscription may outlive Bodies, and the reference in the body is then no longer
      // valid.
      body->Live = false;
      _space.removeCollisionObject(&body->Object);
    }
}

Subscription Bodies::Add(Collider& collider) {
  auto body = std::make_shared<Body>(*this, collider);
  _space.addCollisionObject(&body->Object);
  _bodies[&collider.Owner()].push_back(body);
  _world.WatchPose(collider.Owner());
  return Subscription(std::move(body));
}

void Bodies::Remove(const Body& body) {
  const auto at = _bodies.find(&body.Followed.Owner());
  _space.removeCollisionObject(const_cast<btCollisionObject*>(&body.Object));
  std::erase_if(at->second, [&](const auto& one) { return one.get() == &body; });
  if (at->second.empty()) _bodies.erase(at);
}

btCollisionWorld& Bodies::Now() {
  _world.TakeMoved(_moved);
  for (const scene::Object* object : _moved)
    if (const auto at = _bodies.find(object); at != _bodies.end())
      for (const auto& body : at->second) body->Follow();
  return _space;
}

}  // namespace engine::physics
