#pragma once

#include "engine/compose/SignalBus.h"
#include "game/input/InteractPressSystem.h"
#include "game/input/RowOfPresses.h"

namespace ecs {
class ActionContext;
class GameContext;
class InputContext;
}  // namespace ecs

namespace game::input {

// Handles every press that no other system has used. A double click pulls the balloon's handle once: the
// second press would land the balloon before it has risen.
class InteractWithItemSystem : public InteractPressSystem {
 public:
  InteractWithItemSystem(ecs::InputContext& input, ecs::GameContext& game, ecs::ActionContext& action,
                         engine::compose::SignalBus& signals, const engine::Clock& clock)
      : InteractPressSystem(input, game),
        _input(input),
        _action(action),
        _signals(signals),
        _pulls(clock, DoubleClick) {}

 private:
  static constexpr double DoubleClick = 0.4;  // seconds between its presses, at most

  bool Concerns(const std::optional<ecs::InteractInfo>&) override { return true; }
  void Answer(const std::optional<ecs::InteractInfo>& aim) override;
  void MovePlacedObject(const ecs::InteractInfo& aim);

  ecs::InputContext& _input;
  ecs::ActionContext& _action;
  engine::compose::SignalBus& _signals;
  RowOfPresses _pulls;
};

}  // namespace game::input
