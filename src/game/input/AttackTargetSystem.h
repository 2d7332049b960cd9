#pragma once

#include "game/input/InteractPressSystem.h"

namespace ecs {
class GameContext;
class InputContext;
}  // namespace ecs

namespace game::input {

// Swings or fires the weapon in the player's hands. While it reloads, the press is lost.
class AttackTargetSystem : public InteractPressSystem {
 public:
  AttackTargetSystem(ecs::InputContext& input, ecs::GameContext& game) : InteractPressSystem(input, game) {}

 private:
  bool Concerns(const std::optional<ecs::InteractInfo>& aim) override;
  void Answer(const std::optional<ecs::InteractInfo>& aim) override;
};

}  // namespace game::input
