#pragma once

#include "engine/input/Input.h"
#include "engine/scene/Object.h"

namespace engine::canvas {

// Stands on a text that names a key as an English keyboard does, and lets it name what the player's own one
// has in that place: "Q" becomes "A" on a French keyboard.
class KeyName : public scene::Script {
 public:
  explicit KeyName(const input::Input& input) : _input(input) {}

  void OnCreated() override;

 private:
  const input::Input& _input;
  Subscription _letters;
};

}  // namespace engine::canvas
