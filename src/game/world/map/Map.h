#pragma once

#include <vector>

#include "ecs/runtime/IBootstrap.h"
#include "engine/physics/RigidBody.h"
#include "engine/scene/Link.h"

namespace game::world {

// Puts its object back to where it stood when the map was loaded.
class ResetableBehaviour : public engine::scene::Script, public ecs::IResetable {
 public:
  void OnCreated() override {
    _position = Owner().Position();
    _rotation = Owner().Rotation();
  }
  void Reset() override { Owner().SetPose(_position, _rotation); }

 private:
  engine::Vector3 _position;
  engine::Quaternion _rotation;
};

// The objects that belong to a map, such as walls, and can be put back in their places.
class Map : public engine::scene::Script {
 public:
  struct Wall {
    float Mass = 0;
    engine::scene::Object* Object = nullptr;
  };

  engine::scene::Link<engine::scene::Object> WallsContainer;
  engine::scene::Link<engine::scene::Object> PropsContainer;
  std::vector<Wall> Walls;

  void OnCreated() override {
    for (const auto* body : WallsContainer->GetBelow<engine::physics::RigidBody>())
      Walls.push_back({body->Mass(), &body->Owner()});
  }
  std::vector<ecs::IResetable*> GetResetables() const {
    std::vector<ecs::IResetable*> all = WallsContainer->GetBelow<ecs::IResetable>();
    const auto props = PropsContainer->GetBelow<ecs::IResetable>();
    all.insert(all.end(), props.begin(), props.end());
    return all;
  }
};
DESCRIBE_FIELDS(Map, WallsContainer, PropsContainer)

}  // namespace game::world
