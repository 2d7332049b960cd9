#include "ui/hud/MoveViewController.h"

#include "ecs/model/InputContext.h"

namespace ui::hud {

void MoveViewController::Initialize() {
  View.Stick->Subscribe([&view = View](engine::Vector2 deflection) { view.Velocity = deflection; });
  _jump = View.JumpCommand.On([this] { _input.isJump(true); });
}

}  // namespace ui::hud
