#pragma once

#include "engine/canvas/Pointers.h"

namespace engine::canvas {

// Lets a key do what a finger on the middle of this element would do, and only where a finger could. The key
// clicks when it goes down, a finger when it lifts. Mouse buttons count while the cursor is locked.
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
