#pragma once

#include <map>
#include <memory>
#include <string>
#include <string_view>

#include "engine/canvas/Sprite.h"
#include "engine/describe/Describe.h"

namespace engine::canvas {

// A sign for buttons, told as in paint/Outline.h. It is white, so that a panel gives it its colour.
struct Symbol {
  std::string Fill;
  std::string Line;
  float Width = 10;  // of the line
};
MARKS(Symbol, {.MayMiss = true})
DESCRIBE(Symbol, Fill, Line, Width)

// All small pictures, by name. The icons of things are put in when the game starts.
class Sprites {
 public:
  const Sprite* Find(std::string_view name) const;  // null when there is none

  const Sprite& Add(std::unique_ptr<Sprite> sprite);  // in place of one of the same name
  const Sprite& Add(std::string name, render::Image image);
  void AddSymbol(std::string name, const Symbol& symbol);  // throws an ArgumentError when it can't be drawn

 private:
  std::map<std::string, std::unique_ptr<Sprite>, std::less<>> _sprites;
  std::vector<std::unique_ptr<Sprite>> _replaced;  // some view may still show them
};

}  // namespace engine::canvas
