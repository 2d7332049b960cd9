#pragma once

#include "ecs/runtime/SystemKinds.h"

namespace ecs {
class GameContext;
}

namespace game::world {

// Sets the balloon's fuel to the sum of what lies in its burner.
class FuelBurnerInitializeSystem : public ecs::IInitializeSystem {
 public:
  explicit FuelBurnerInitializeSystem(ecs::GameContext& game) : _game(game) {}
  void Initialize() override;

 private:
  ecs::GameContext& _game;
};

}  // namespace game::world
