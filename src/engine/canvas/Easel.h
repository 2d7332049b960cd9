#pragma once

#include <map>
#include <tuple>

#include "engine/canvas/Sprite.h"
#include "engine/canvas/paint/Atlas.h"
#include "engine/canvas/paint/Boxes.h"
#include "engine/canvas/paint/TextBlock.h"

namespace engine::canvas {

// Sprites as they are in the atlas, one picture for each size.
class Pictures {
 public:
  explicit Pictures(paint::Atlas& atlas) : _atlas(atlas) {}
  const paint::Region& Get(const Sprite& sprite, int width, int height);

 private:
  paint::Atlas& _atlas;
  int _edition = 0;
  std::map<std::tuple<int, int, int>, paint::Region> _pictures;
};

// What an element paints with, and how large it is. Its pixels count from its top left corner.
struct Easel {
  paint::Brush& Brush;
  paint::Fonts& Fonts;
  paint::Boxes& Boxes;
  canvas::Pictures& Pictures;
  float Scale = 1;  // pixels for each unit
  float Width = 0;  // pixels
  float Height = 0;
};

}  // namespace engine::canvas
