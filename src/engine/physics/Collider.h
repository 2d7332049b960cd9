#pragma once

#include "engine/describe/Describe.h"
#include "engine/physics/IPhysics.h"
#include "engine/scene/Object.h"

namespace engine::physics {

// Makes its object solid, or a trigger: a place that bodies pass through and queries may look for.
// It follows the object's pose, answers on the object's layer, and is switched off like any script.
class Collider : public scene::Script {
 public:
  bool IsTrigger() const { return _isTrigger; }
  void SetTrigger(bool isTrigger) { _isTrigger = isTrigger; }

  // In world measures.
  physics::Shape Shape() const { return Resized(_shape, Owner().Scale()); }
  physics::Place Place() const { return {Owner().ToWorld(_center), Owner().Rotation() * _turn}; }

  void OnEnabled() override { _partOfWorld = _physics.Add(*this); }
  void OnDisabled() override { _partOfWorld.End(); }

 protected:
  Collider(IPhysics& physics, const physics::Shape& shape, Vector3 center, bool isTrigger,
           Quaternion turn = {});

  IPhysics& _physics;

 private:
  physics::Shape _shape;
  Vector3 _center;
  Quaternion _turn;
  bool _isTrigger;
  Subscription _partOfWorld;
};

struct BoxColliderSettings {
  Vector3 Center;
  Vector3 Size = Vector3::One();
  bool IsTrigger = false;
};
MARKS(BoxColliderSettings, {.MayMiss = true})
DESCRIBE(BoxColliderSettings, Center, Size, IsTrigger)

class BoxCollider : public Collider {
 public:
  BoxCollider(IPhysics& physics, const BoxColliderSettings& settings)
      : Collider(physics, Box{settings.Size}, settings.Center, settings.IsTrigger) {}
};

struct SphereColliderSettings {
  Vector3 Center;
  float Radius = 0.5f;
  bool IsTrigger = false;
};
MARKS(SphereColliderSettings, {.MayMiss = true})
DESCRIBE(SphereColliderSettings, Center, Radius, IsTrigger)

class SphereCollider : public Collider {
 public:
  SphereCollider(IPhysics& physics, const SphereColliderSettings& settings)
      : Collider(physics, Sphere{settings.Radius}, settings.Center, settings.IsTrigger) {}
};

struct CapsuleColliderSettings {
  Vector3 Center;
  float Radius = 0.5f;
  float Height = 2;  // with both round ends
  bool IsTrigger = false;
};
MARKS(CapsuleColliderSettings, {.MayMiss = true})
DESCRIBE(CapsuleColliderSettings, Center, Radius, Height, IsTrigger)

class CapsuleCollider : public Collider {
 public:
  CapsuleCollider(IPhysics& physics, const CapsuleColliderSettings& settings)
      : Collider(physics, Capsule{settings.Radius, settings.Height}, settings.Center, settings.IsTrigger) {}
};

// Stairs, to those who walk on them: a wedge that rises towards the object's front, or wherever it is turned.
struct RampColliderSettings {
  Vector3 Center;
  Vector3 Size = Vector3::One();
  float Turn = 0;  // degrees about its own middle; 90 rises to the right
};
MARKS(RampColliderSettings, {.MayMiss = true})
DESCRIBE(RampColliderSettings, Center, Size, Turn)

class RampCollider : public Collider {
 public:
  RampCollider(IPhysics& physics, const RampColliderSettings& settings)
      : Collider(physics, Ramp{settings.Size}, settings.Center, false,
                 Quaternion::Euler(0, settings.Turn, 0)) {}
};

// Any surface. It has no inside, so prefer the simple shapes for whatever they fit.
struct MeshColliderSettings {
  std::vector<Vector3> Points;
  std::vector<int> Triangles;  // three numbers of points each, clockwise when seen from outside
};
DESCRIBE(MeshColliderSettings, Points, Triangles)

class MeshCollider : public Collider {
 public:
  MeshCollider(IPhysics& physics, const MeshColliderSettings& settings);  // throws when a point is missing
};

// Ground without an end, facing up from its object.
class PlaneCollider : public Collider {
 public:
  explicit PlaneCollider(IPhysics& physics) : Collider(physics, Plane{}, {}, false) {}
};

}  // namespace engine::physics
