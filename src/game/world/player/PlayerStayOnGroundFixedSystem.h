#pragma once

#include <array>

#include "ecs/runtime/SystemKinds.h"
#include "engine/physics/IPhysics.h"
#include "engine/scene/World.h"

namespace ecs {
class GameContext;
}

namespace game::world {

// Checks whether the player stands on open sand, where he moves with the ground and can be heard.
class PlayerStayOnGroundFixedSystem : public ecs::IFixedSystem {
 public:
  PlayerStayOnGroundFixedSystem(ecs::GameContext& game, engine::physics::IPhysics& physics,
                                const engine::scene::World& world);

  void Fixed() override;

 private:
  ecs::GameContext& _game;
  engine::physics::IPhysics& _physics;
  const int _groundLayer;
  const int _floorLayer;
  const engine::physics::Filter _groundAndFloor;
  std::array<engine::physics::Hit, 5> _hits;
};

}  // namespace game::world
