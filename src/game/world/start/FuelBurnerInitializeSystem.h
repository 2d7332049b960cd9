#pragma once

#include "ecs/runtime/SystemKinds.h"

namespace ecs {
class GameContext;
}

namespace game::world {

// A burner holds as much fuel as lies in it.
class FuelBurnerInitializeSystem : public ecs::IInitializeSystem {
 public:
  explicit FuelBurnerInitializeSystem(ecs::GameContext& game) : _game(game) {}
  void Initialize() override;

 private:
  ecs::GameContext& _game;
};

}  // namespace game::world
