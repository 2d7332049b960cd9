#pragma once

#include <vector>

#include "engine/canvas/Content.h"
#include "engine/canvas/Rectangle.h"

namespace engine::canvas {

ENUM(Line, Down, Across)
ENUM(Side, Start, Middle, End, Fill)  // Fill: as long as there is room

// Lays out its children one after another. Room that is left goes to the children with Grow, and room that is
// missing is taken from them.
class Stack : public scene::Script, public ILayout {
 public:
  canvas::Line Line = canvas::Line::Down;
  float Gap = 0;
  Vector2 Padding;          // left and right, top and bottom
  Side Align = Side::Fill;  // of each child, sideways; with Fill those keep theirs that have a size
  Side Pack = Side::Start;  // of all of them, when none grows

  float WidthOfContent(const Ruler& ruler) const override;
  float HeightOfContent(const Ruler& ruler, float width) const override;
  void Arrange(const Ruler& ruler) override;

 private:
  struct Item {
    Rectangle* Element = nullptr;
    float Width = 0;
    float Height = 0;
  };
  std::vector<Item>& Measure(const Ruler& ruler, float width) const;
  float LengthOf(const std::vector<Item>& items, float Item::*side) const;
  void Share(std::vector<Item>& items, float Item::*side, float room) const;

  mutable std::vector<Item> _items;  // of the last call; kept so that a frame allocates nothing
};
MARKS(Stack, {.MayMiss = true})
DESCRIBE_FIELDS(Stack, Line, Gap, Padding, Align, Pack)

// Lays out its children in rows of equal cells.
class Grid : public scene::Script, public ILayout {
 public:
  int Columns = 1;
  Vector2 Cell;  // 0: as wide as there is room, as high as the highest child
  Vector2 Gap;
  Vector2 Padding;

  float WidthOfContent(const Ruler& ruler) const override;
  float HeightOfContent(const Ruler& ruler, float width) const override;
  void Arrange(const Ruler& ruler) override;

 private:
  Vector2 CellFor(const Ruler& ruler, float width) const;
};
MARKS(Grid, {.MayMiss = true})
DESCRIBE_FIELDS(Grid, Columns, Cell, Gap, Padding)

}  // namespace engine::canvas
