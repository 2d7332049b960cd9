#pragma once

#include "engine/compose/SignalBus.h"
#include "game/input/InteractPressSystem.h"

namespace ecs {
class ActionContext;
class GameContext;
class InputContext;
}  // namespace ecs

namespace game::input {

// Handles every press that no other system has used.
class InteractWithItemSystem : public InteractPressSystem {
 public:
  InteractWithItemSystem(ecs::InputContext& input, ecs::GameContext& game, ecs::ActionContext& action,
                         engine::compose::SignalBus& signals)
      : InteractPressSystem(input, game), _input(input), _action(action), _signals(signals) {}

 private:
  bool Concerns(const std::optional<ecs::InteractInfo>&) override { return true; }
  void Answer(const std::optional<ecs::InteractInfo>& aim) override;
  void MovePlacedObject(const ecs::InteractInfo& aim);

  ecs::InputContext& _input;
  ecs::ActionContext& _action;
  engine::compose::SignalBus& _signals;
};

}  // namespace game::input
