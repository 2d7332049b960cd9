#pragma once

#include "engine/canvas/Pointers.h"

namespace engine::canvas {

// Lets a key press this element as a finger on its middle would, so not when something covers it. The key
// clicks when it goes down, a finger when it lifts. Mouse buttons are keys only while the cursor is locked.
class Shortcut : public scene::Script {
 public:
  explicit Shortcut(Pointers& pointers) : _pointers(pointers) {}

  input::Key Key = input::Key::None;

  std::optional<Vector2> Middle() const;  // on the screen

  void OnEnabled() override { _pointers.Add(*this); }
  void OnDisabled() override { _pointers.Remove(*this); }

 private:
  Pointers& _pointers;
};
DESCRIBE_FIELDS(Shortcut, Key)

}  // namespace engine::canvas
