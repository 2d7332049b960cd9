#pragma once

#include "engine/scene/Script.h"

namespace engine::physics {
class IPhysics;
}

namespace game::interaction {

// Puts a box collider around each model that the object shows, so that the player can aim at any part of it.
class ModelBoxCollider : public engine::scene::Script {
 public:
  explicit ModelBoxCollider(engine::physics::IPhysics& physics) : _physics(physics) {}

  void OnCreated() override;

 private:
  engine::physics::IPhysics& _physics;
};

}  // namespace game::interaction
