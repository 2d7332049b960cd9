#pragma once

#include "engine/base/Clock.h"
#include "game/input/InteractPressSystem.h"

namespace ecs {
class ActionContext;
class GameContext;
class InputContext;
}  // namespace ecs

namespace game::input {

// Opens a crate or the remains of an enemy. Remains stay closed for a second after a blow, so that a player
// who goes on striking does not open them in the middle of a fight.
class InteractWithDropContainerSystem : public InteractPressSystem {
 public:
  InteractWithDropContainerSystem(ecs::InputContext& input, ecs::GameContext& game,
                                  ecs::ActionContext& action, const engine::Clock& clock)
      : InteractPressSystem(input, game), _action(action), _clock(clock) {}

 private:
  bool Concerns(const std::optional<ecs::InteractInfo>& aim) override;
  void Answer(const std::optional<ecs::InteractInfo>& aim) override;

  ecs::ActionContext& _action;
  const engine::Clock& _clock;
  double _fightsUntil = 0;
};

}  // namespace game::input
