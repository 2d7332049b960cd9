#pragma once

#include <map>

#include "engine/canvas/paint/Brush.h"

namespace engine::canvas::paint {

// The outline of a box with round corners. Lengths in pixels.
struct BoxShape {
  int Radius = 0;
  int Line = 0;  // width of a frame; 0 fills the box
  int Blur = 0;  // width of the soft edge of a shadow, half of it outside the box

  auto operator<=>(const BoxShape&) const = default;
};

// Draws boxes of any size from one small picture of their corners each.
class Boxes {
 public:
  explicit Boxes(Atlas& atlas) : _atlas(atlas) {}
  void Draw(Brush& brush, const Rect& area, BoxShape shape, const Color& color);

 private:
  const Region& Corners(const BoxShape& shape);

  Atlas& _atlas;
  int _edition = 0;
  std::map<BoxShape, Region> _corners;
};

}  // namespace engine::canvas::paint
