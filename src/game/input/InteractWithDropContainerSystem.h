#pragma once

#include "game/input/InteractPressSystem.h"
#include "game/input/RowOfPresses.h"

namespace ecs {
class ActionContext;
class GameContext;
class InputContext;
}  // namespace ecs

namespace game::input {

// Opens a crate or the remains of an enemy. Remains stay closed while the player goes on pulling the trigger.
class InteractWithDropContainerSystem : public InteractPressSystem {
 public:
  InteractWithDropContainerSystem(ecs::InputContext& input, ecs::GameContext& game,
                                  ecs::ActionContext& action, const engine::Clock& clock)
      : InteractPressSystem(input, game), _action(action), _shots(clock, 1) {}

 private:
  bool Concerns(const std::optional<ecs::InteractInfo>& aim) override;
  void Answer(const std::optional<ecs::InteractInfo>& aim) override;

  ecs::ActionContext& _action;
  RowOfPresses _shots;
};

}  // namespace game::input
