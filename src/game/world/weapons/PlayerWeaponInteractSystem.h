#pragma once

#include "ecs/runtime/SystemKinds.h"

namespace ecs {
class GameContext;
class GameEntity;
}  // namespace ecs

namespace game::world {

// In each frame offers an attack while the player holds a weapon, and else nothing. Later systems of the
// frame replace that when he looks at something that he can use.
class PlayerWeaponInteractSystem : public ecs::IExecuteSystem {
 public:
  explicit PlayerWeaponInteractSystem(ecs::GameContext& game) : _game(game) {}
  void Execute() override;

 private:
  const ecs::GameEntity* FindWeaponInHands() const;

  ecs::GameContext& _game;
};

}  // namespace game::world
