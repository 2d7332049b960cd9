#pragma once

#include "engine/compose/Driven.h"
#include "engine/input/Input.h"

namespace ecs {
class GameContext;
class MatchContext;
}  // namespace ecs

namespace game::world {

// For developers: the balloon takes off by itself and needs no fuel. F lands it and makes it take off again.
class DebugFlight : public engine::compose::ITickable {
 public:
  DebugFlight(ecs::GameContext& game, ecs::MatchContext& match, const engine::input::Input& input)
      : _game(game), _match(match), _input(input) {}

  void Tick() override;

 private:
  ecs::GameContext& _game;
  ecs::MatchContext& _match;
  const engine::input::Input& _input;
  bool _hasStarted = false;
};

}  // namespace game::world
