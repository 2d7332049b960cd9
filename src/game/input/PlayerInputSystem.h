#pragma once

#include "ecs/model/InputContext.h"
#include "ecs/model/input/MoveVelocity.h"
#include "ecs/model/input/RotateVelocity.h"
#include "ecs/runtime/SystemKinds.h"
#include "game/world/VectorExtensions.h"
#include "ui/hud/IMoveController.h"

namespace game::input {

// Passes on where the player wants to walk.
class PlayerInputSystem : public ecs::IInitializeSystem, public ecs::IExecuteSystem {
 public:
  PlayerInputSystem(ecs::InputContext& input, ui::hud::IMoveController& moveController)
      : _input(input), _moveController(moveController) {}

  void Initialize() override {
    _input.ReplaceMoveVelocity(engine::Vector3());
    _input.ReplaceRotateVelocity(engine::Vector3());
  }
  void Execute() override {
    if (!_input.isBlockMove()) _input.ReplaceMoveVelocity(world::To3D(_moveController.Velocity()));
  }

 private:
  ecs::InputContext& _input;
  ui::hud::IMoveController& _moveController;
};

}  // namespace game::input
