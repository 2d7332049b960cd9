#pragma once

#include "engine/describe/Describe.h"
#include "engine/scene/Object.h"

namespace engine::physics {

struct RigidBodySettings {
  float Mass = 1;
};
DESCRIBE(RigidBodySettings, Mass)

// A heavy thing. Nothing pushes it yet: it stays where its object is.
class RigidBody : public scene::Script {
 public:
  explicit RigidBody(const RigidBodySettings& settings) : _mass(settings.Mass) {}

  float Mass() const { return _mass; }
  Vector3 Position() const { return Owner().Position(); }  // after each physics step

 private:
  float _mass;
};

}  // namespace engine::physics
