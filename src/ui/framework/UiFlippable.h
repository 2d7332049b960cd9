#pragma once

#include "engine/canvas/Rectangle.h"

namespace ui {

// Mirrors an element and what is in it about its middle, so that one picture serves both sides of a panel.
// The element has to stand by its middle.
class UiFlippable : public engine::scene::Script {
 public:
  bool Horizontal = false;
  bool Vertical = false;

  void OnCreated() override {
    const engine::Vector3 scale = Owner().LocalScale();
    Owner().SetLocalScale({Horizontal ? -scale.X : scale.X, Vertical ? -scale.Y : scale.Y, scale.Z});
  }
};
MARKS(UiFlippable, {.MayMiss = true})
DESCRIBE_FIELDS(UiFlippable, Horizontal, Vertical)

}  // namespace ui
