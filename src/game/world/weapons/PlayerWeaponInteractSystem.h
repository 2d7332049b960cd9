#pragma once

#include "ecs/runtime/SystemKinds.h"

namespace ecs {
class GameContext;
class GameEntity;
}  // namespace ecs

namespace game::world {

// With a weapon in his hands the player can always attack, whatever he looks at. What he could do instead,
// later systems of the frame find out.
class PlayerWeaponInteractSystem : public ecs::IExecuteSystem {
 public:
  explicit PlayerWeaponInteractSystem(ecs::GameContext& game) : _game(game) {}
  void Execute() override;

 private:
  const ecs::GameEntity* FindWeaponInHands() const;

  ecs::GameContext& _game;
};

}  // namespace game::world
