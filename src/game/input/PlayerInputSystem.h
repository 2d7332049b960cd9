/*
 * Copies the deflection of the stick into the move velocity on each Execute, made
 * three-dimensional by To3D. Initialize has to run before, since it puts in place the stick that
 * Execute reads and sets both velocities to zero.
 */
#pragma once

#include "ecs/model/InputContext.h"
#include "ecs/model/input/MoveVelocity.h"
#include "ecs/model/input/RotateVelocity.h"
#include "ecs/model/input/Stick.h"
#include "ecs/runtime/SystemKinds.h"
#include "game/world/VectorExtensions.h"

namespace game::input {

// Lets the stick move the player, unless that is blocked.
class PlayerInputSystem : public ecs::IInitializeSystem, public ecs::IExecuteSystem {
 public:
  explicit PlayerInputSystem(ecs::InputContext& input) : _input(input) {}

  void Initialize() override {
    _input.ReplaceStick(engine::Vector2());
    _input.ReplaceMoveVelocity(engine::Vector3());
    _input.ReplaceRotateVelocity(engine::Vector3());
  }
  void Execute() override {
    // A block only stops the copying: the velocity set last stays until something replaces it.
    if (!_input.isBlockMove()) _input.ReplaceMoveVelocity(world::To3D(_input.stick().Deflection));
  }

 private:
  ecs::InputContext& _input;
};

}  // namespace game::input
