/*
 * Passes the stick's deflection and the jump command on to the input context.
 */
#include "ui/hud/MoveViewController.h"

#include "ecs/model/InputContext.h"
#include "ecs/model/input/Stick.h"

namespace ui::hud {

void MoveViewController::Initialize() {
  View.Stick->Subscribe([this](engine::Vector2 deflection) { Push(deflection); });
  // The flag is only raised here; this class never lowers it.
  _jump = View.JumpCommand.On([this] { _input.isJump(true); });
}

void MoveViewController::Push(engine::Vector2 deflection) {
  _input.ReplaceStick(deflection);
}

}  // namespace ui::hud
