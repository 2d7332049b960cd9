#pragma once

#include "engine/canvas/ImageView.h"

namespace ui {

// Mirrors the image of its element, so that one picture serves both sides of a panel. Texts, and what else
// the element holds, stay as they are.
class UiFlippable : public engine::scene::Script {
 public:
  bool Horizontal = false;
  bool Vertical = false;

  void OnCreated() override {
    auto* image = Owner().Get<engine::canvas::ImageView>();
    if (!image) return;
    image->MirrorsX = Horizontal;
    image->MirrorsY = Vertical;
  }
};
MARKS(UiFlippable, {.MayMiss = true})
DESCRIBE_FIELDS(UiFlippable, Horizontal, Vertical)

}  // namespace ui
