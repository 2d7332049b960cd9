#pragma once

#include "engine/base/Clock.h"
#include "game/input/InteractPressSystem.h"

namespace ecs {
class GameContext;
class InputContext;
}  // namespace ecs

namespace game::input {

// Swings or fires the weapon in the player's hands. While it reloads, the press is lost. So it is for a
// second after a press on a tree or a rock: who chops on when the tree has fallen does not fire his gun.
class AttackTargetSystem : public InteractPressSystem {
 public:
  AttackTargetSystem(ecs::InputContext& input, ecs::GameContext& game, const engine::Clock& clock)
      : InteractPressSystem(input, game), _clock(clock) {}

 private:
  bool Concerns(const std::optional<ecs::InteractInfo>& aim) override;
  void Answer(const std::optional<ecs::InteractInfo>& aim) override;

  const engine::Clock& _clock;
  double _harvestsUntil = 0;
};

}  // namespace game::input
