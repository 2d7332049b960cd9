#include "ui/debug/DebugLookControlSystem.h"

#include "ecs/model/InputContext.h"
#include "ecs/model/input/RotateVelocity.h"

namespace ui::debug {

using engine::input::Key;

void DebugLookControlSystem::Execute() {
  if (!_isNeeded) return;
  if (_input.WasPressed(Key::Tab)) {
    _isOn = !_isOn;
    _input.LockCursor(_isOn);
    _input.ShowCursor(!_isOn);
  }
  if (!_isOn) return;
  Turn();
  for (hud::IInteractController* controller : _interactControllers) {
    if (_input.WasPressed(Key::MouseLeft)) controller->Interact();
    if (_input.WasPressed(Key::I)) controller->OpenInventory();
    if (_input.IsHeld(Key::C)) controller->OpenCraft();
  }
}

// The mouse turns the view as far as a finger does, at any speed of the game's time. While that stands still
// nothing turns.
void DebugLookControlSystem::Turn() {
  const float timeScale = _time.TimeScale();
  if (timeScale <= 0) return;
  const engine::Vector2 turn = _input.MouseMovement() * (1 / timeScale);
  _context.ReplaceRotateVelocity(engine::Vector3{turn.X, 0, -turn.Y});
}

void DebugLookControlSystem::Gui() {
  if (_isNeeded)
    _gui.Label({10, 90, 300, 50}, "Press [TAB] for enable or disable\n mouse look control.",
               {.Color = {0, 0, 0, 1}, .Size = 20});
}

}  // namespace ui::debug
