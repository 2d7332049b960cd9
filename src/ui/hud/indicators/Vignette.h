#pragma once

#include "engine/canvas/Graphic.h"
#include "engine/canvas/Sprite.h"
#include "engine/describe/Describe.h"

namespace ui::hud {

// A colour that comes in from the edges of an element and leaves its middle free.
class Vignette : public engine::canvas::Graphic {
 public:
  void Paint(const engine::canvas::Easel& easel) const override;

 private:
  struct Shade : engine::canvas::Sprite {
    Shade() : Sprite("Vignette") {}
    engine::render::Image Draw(int width, int height) const override;
  };
  Shade _shade;
};
DESCRIBE_FIELDS(Vignette, Color)

}  // namespace ui::hud
