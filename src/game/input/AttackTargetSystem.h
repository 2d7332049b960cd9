#pragma once

#include "game/input/InteractPressSystem.h"
#include "game/input/RowOfPresses.h"

namespace ecs {
class GameContext;
class InputContext;
}  // namespace ecs

namespace game::input {

// Swings or fires the weapon in the player's hands. While it reloads, the press is lost. Unless an enemy
// attacks him or is in his crosshair, a gun is not fired by presses that mean something else: a tree that has
// just fallen, a log that he has just taken, the balloon's handle, or what he wants to move.
class AttackTargetSystem : public InteractPressSystem {
 public:
  AttackTargetSystem(ecs::InputContext& input, ecs::GameContext& game, const engine::Clock& clock)
      : InteractPressSystem(input, game), _work(clock, 1.5) {}

 private:
  bool Concerns(const std::optional<ecs::InteractInfo>& aim) override;
  void Answer(const std::optional<ecs::InteractInfo>& aim) override;

  RowOfPresses _work;  // done with hands and tools
};

}  // namespace game::input
