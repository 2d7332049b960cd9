/*
 * Turns the move stick and the jump command into input for the game. Initialize connects both.
 * Hiding the view resets the stick, which then reports a zero direction, so that the player does
 * not walk on while the stick is hidden.
 */
#pragma once

#include "ecs/runtime/IBootstrap.h"
#include "engine/compose/Driven.h"
#include "ui/framework/UiController.h"
#include "ui/hud/MoveView.h"

namespace ecs {
class InputContext;
}

namespace ui::hud {

// Writes where the player wants to walk to the Input context.
class MoveViewController : public UiController<MoveView>,
                           public ecs::IResetable,
                           public engine::compose::IInitializable,
                           public engine::compose::IDisposable {
 public:
  MoveViewController(MoveView& view, ecs::InputContext& input) : UiController(view), _input(input) {}

  void Initialize() override;
  void Dispose() override { _jump.End(); }
  void Reset() override { View.Stick->Reset(); }

 protected:
  void OnHide() override { Reset(); }

 private:
  void Push(engine::Vector2 deflection);

  ecs::InputContext& _input;
  engine::Subscription _jump;
};

}  // namespace ui::hud
