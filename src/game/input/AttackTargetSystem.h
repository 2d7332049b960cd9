#pragma once

#include "game/input/InteractPressSystem.h"
#include "game/input/RowOfPresses.h"

namespace ecs {
class GameContext;
class InputContext;
}  // namespace ecs

namespace game::input {

// Swings or fires the weapon in the player's hands. While it reloads, the press is lost. Who chops on when
// the tree has fallen does not fire his gun, nor does who double-clicks at the balloon's handle, which sets
// him on deck, nor who chooses what to move, unless an enemy attacks him or is in his crosshair.
class AttackTargetSystem : public InteractPressSystem {
 public:
  AttackTargetSystem(ecs::InputContext& input, ecs::GameContext& game, const engine::Clock& clock)
      : InteractPressSystem(input, game), _chops(clock, 1.5), _pulls(clock, 0.4) {}

 private:
  bool Concerns(const std::optional<ecs::InteractInfo>& aim) override;
  void Answer(const std::optional<ecs::InteractInfo>& aim) override;

  RowOfPresses _chops;
  RowOfPresses _pulls;
};

}  // namespace game::input
