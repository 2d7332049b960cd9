#pragma once

#include "game/input/InteractPressSystem.h"

namespace ecs {
class ActionContext;
class GameContext;
class InputContext;
}  // namespace ecs

namespace game::input {

class InteractWithDropContainerSystem : public InteractPressSystem {
 public:
  InteractWithDropContainerSystem(ecs::InputContext& input, ecs::GameContext& game,
                                  ecs::ActionContext& action)
      : InteractPressSystem(input, game), _action(action) {}

 private:
  bool Concerns(const std::optional<ecs::InteractInfo>& aim) override;
  void Answer(const std::optional<ecs::InteractInfo>& aim) override;

  ecs::ActionContext& _action;
};

}  // namespace game::input
