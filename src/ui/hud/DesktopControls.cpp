#include "ui/hud/DesktopControls.h"

namespace ui::hud {

using engine::Vector2;
using engine::input::Key;

void DesktopControls::Initialize() {
  _frame = _frames.On(engine::frame::Phase::Input, "desktop controls", [this] { Update(); });
}

void DesktopControls::Update() {
  const bool isPlaying = _moveController.InFocus();
  _moveView.Stick->Push(isPlaying ? Direction() : Vector2{});
  if (isPlaying && _input.WasPressed(Key::Space)) _moveView.JumpCommand.Fire();

  const bool looks = isPlaying && !_input.IsHeld(Key::Alt) && !_input.IsHeld(Key::Control);
  // While the cursor is free, the mouse points at something. A click that closes a window must not also turn
  // the view.
  const bool wasFree = !_input.IsCursorLocked();
  _input.LockCursor(looks);
  _input.ShowCursor(!looks);
  if (looks && !wasFree && _input.MouseMovement() != Vector2{}) Look(_input.MouseMovement());
}

// The view turns by the drag times the frame's length. Dividing by that length here makes the same movement
// of the mouse always turn it by the same angle.
void DesktopControls::Look(Vector2 movement) {
  const float frame = _clock.DeltaTime();
  if (frame > 0) _touchpadView.Drag(movement * (engine::Clock::FixedStep / frame));
}

Vector2 DesktopControls::Direction() const {
  const auto axis = [this](Key more, Key less) {
    return static_cast<float>(_input.IsHeld(more)) - static_cast<float>(_input.IsHeld(less));
  };
  return Vector2{axis(Key::D, Key::A), axis(Key::W, Key::S)}.Normalized();
}

}  // namespace ui::hud
