/*
 * Holds keys and pointers between events and gathers what happened within one frame. BeginFrame
 * has to come before the frame's events, since it clears what they gather; held keys and the
 * pointers in _down carry over. Mouse button, mouse movement and fingers meet in MovePointer,
 * which drops a change that doesn't fit _down.
 */
#include "engine/input/Input.h"

#include <algorithm>

namespace engine::input {

// _keys has 128 places and is indexed by a key's number without a check.
static_assert(static_cast<int>(Key::MouseMiddle) < 128);

void Input::BeginFrame() {
  for (State& state : _keys) state.Presses = 0;
  _movement = {};
  _wheel = 0;
  _typed.clear();
  _changes.clear();
  _isTouched = false;
  // Told at the start of a frame, because the cursor may be locked after the pointers were looked at.
  if (_isCursorLocked) MovePointer({PointerChange::Mouse, PointerStep::Lost, _mouse});
}

void Input::Press(Key key) {
  if (key == Key::None) return;
  State& state = _keys[static_cast<std::size_t>(key)];
  state.IsHeld = true;
  ++state.Presses;
  if (key == Key::MouseLeft && !_isCursorLocked)
    MovePointer({PointerChange::Mouse, PointerStep::Down, _mouse});
}

void Input::Release(Key key) {
  _keys[static_cast<std::size_t>(key)].IsHeld = false;
  // Needs no look at the lock: if the press began no pointer, MovePointer drops this.
  if (key == Key::MouseLeft) MovePointer({PointerChange::Mouse, PointerStep::Up, _mouse});
}

void Input::MoveMouse(Vector2 position, Vector2 movement) {
  _movement = _movement + movement;
  if (_isCursorLocked || position == _mouse) return;
  _mouse = position;
  MovePointer({PointerChange::Mouse, PointerStep::Move, position});
}

void Input::MovePointer(const PointerChange& change) {
  const auto down = std::find(_down.begin(), _down.end(), change.Pointer);
  if (change.Step == PointerStep::Down) {
    if (down != _down.end()) return;
    _down.push_back(change.Pointer);
    _isTouched = true;
  } else {
    if (down == _down.end()) return;
    if (change.Step != PointerStep::Move) _down.erase(down);
    _isTouched = true;
  }
  _changes.push_back(change);
}

void Input::LoseAll() {
  for (State& state : _keys) state.IsHeld = false;
  // Goes through a copy, because MovePointer erases from _down.
  for (const int pointer : std::vector(_down)) MovePointer({pointer, PointerStep::Lost, {}});
}

}  // namespace engine::input
