#pragma once

#include <array>
#include <string>
#include <string_view>
#include <vector>

#include "engine/base/Vector.h"
#include "engine/input/Keys.h"
#include "engine/streams/Property.h"

namespace engine::input {

ENUM(PointerStep, Down, Move, Up, Lost)  // Lost: it went without being lifted, and does nothing any more

// A finger on the screen, or the mouse with its left button held.
struct PointerChange {
  static constexpr int Mouse = -1;

  int Pointer = Mouse;
  PointerStep Step = PointerStep::Move;
  Vector2 Position;  // pixels from the bottom left
};

inline constexpr std::u32string_view EnglishLetters = U"ABCDEFGHIJKLMNOPQRSTUVWXYZ";

// What the player does. Whatever belongs to a frame stays as it is until the next one begins.
class Input {
 public:
  bool IsHeld(Key key) const { return StateOf(key).IsHeld; }
  int Presses(Key key) const { return StateOf(key).Presses; }  // in this frame; two quick ones are two
  bool WasPressed(Key key) const { return Presses(key) > 0; }
  Vector2 MouseMovement() const {
    return _movement;
  }  // pixels, up is positive, also while the cursor is locked
  Vector2 MousePosition() const { return _mouse; }
  float Wheel() const { return _wheel; }  // notches, away from the player is positive
  const std::string& TypedText() const { return _typed; }

  // Whether any pointer was down at some time in this frame.
  bool IsTouched() const { return _isTouched || !_down.empty(); }
  // In the order in which they happened.
  const std::vector<PointerChange>& PointerChanges() const { return _changes; }

  // A locked cursor stays where it is: the mouse then turns the view, and is no pointer.
  bool IsCursorLocked() const { return _isCursorLocked; }
  void LockCursor(bool lock) { _isCursorLocked = lock; }
  bool IsCursorVisible() const { return _isCursorVisible; }
  void ShowCursor(bool show) { _isCursorVisible = show; }

  // Only while this is on does the window give typed text, and may an input method take letters for itself:
  // with one for Chinese, for example, W would begin a word instead of a step.
  bool TakesText() const { return _takesText; }
  void TakeText(bool takes) { _takesText = takes; }

  // What the player's keyboard has on the keys A to Z. On a French one it begins with Q.
  const streams::Property<std::u32string>& Letters() const { return _letters; }

  // For what delivers events: the window's, or those of a test.
  void BeginFrame();
  void Press(Key key);
  void Release(Key key);
  void MoveMouse(Vector2 position, Vector2 movement);
  void TurnWheel(float notches) { _wheel += notches; }
  void Type(std::string_view text) { _typed += text; }
  void SetLetters(std::u32string letters) { _letters.Set(std::move(letters)); }
  void MovePointer(const PointerChange& change);
  void LoseAll();  // the window has lost the keyboard, so releases will not be reported

 private:
  struct State {
    bool IsHeld = false;
    int Presses = 0;
  };
  const State& StateOf(Key key) const { return _keys[static_cast<std::size_t>(key)]; }

  std::array<State, 128> _keys;
  Vector2 _mouse;
  Vector2 _movement;
  float _wheel = 0;
  std::string _typed;
  std::vector<PointerChange> _changes;
  std::vector<int> _down;
  bool _isTouched = false;
  bool _isCursorLocked = false;
  bool _isCursorVisible = true;
  bool _takesText = false;
  streams::Property<std::u32string> _letters{std::u32string(EnglishLetters)};
};

}  // namespace engine::input
