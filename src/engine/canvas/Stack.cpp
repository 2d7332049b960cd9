/*
 * Lays out children in a line or in a grid. Both classes answer first how large they would like to
 * be, then Arrange measures the children again for the area they really got and places each with
 * PlaceAt. Widths are settled before heights throughout, since a height may depend on the width.
 */
#include "engine/canvas/Stack.h"

#include <algorithm>

namespace engine::canvas {
namespace {

// Passes over children that are switched off, have no rectangle or are free, so measuring and
// placing agree on who takes part.
template <class Call>
void EachChild(const scene::Object& object, Call call) {
  for (const scene::Object* child : object.Children())
    if (child->IsActiveItself())
      if (auto* rectangle = child->Get<Rectangle>(); rectangle && !rectangle->IsFree) call(*rectangle);
}

// How much of the spare room goes before the element. Of 30, Middle gives 15 and End 30; Start and
// Fill give 0.
float StartOf(Side side, float room) {
  return side == Side::Middle ? room / 2 : side == Side::End ? room : 0;
}

}  // namespace

// Returns _items itself, not a copy: the next Measure or WidthOfContent of this stack overwrites
// it.
std::vector<Stack::Item>& Stack::Measure(const Ruler& ruler, float width) const {
  const float room = width - 2 * Padding.X;
  std::vector<Item>& items = _items;
  items.clear();
  EachChild(Owner(), [&](Rectangle& child) { items.push_back({&child, child.WishedWidth(ruler), 0}); });
  // Across, the shares must be dealt before the loop, which asks for heights at the final widths.
  if (Line == Line::Across) Share(items, &Item::Width, room);
  for (Item& item : items) {
    // In a column, only a child that fits its width is stretched by Fill. The others keep their
    // wish, cut to the room.
    if (Line == Line::Down)
      item.Width = Align == Side::Fill && item.Element->FitWidth ? room : std::min(item.Width, room);
    item.Height = item.Element->WishedHeight(ruler, item.Width);
  }
  return items;
}

float Stack::LengthOf(const std::vector<Item>& items, float Item::*side) const {
  float length = items.empty() ? 0 : Gap * static_cast<float>(items.size() - 1);
  for (const Item& item : items) length += item.*side;
  return length;
}

// Deals out the room by Grow. With a room of 300, a gap of 20, two wishes of 100 and Grow 1 and 3,
// 80 is left, which makes 120 and 160. When room is missing the amount is negative and the growing
// ones shrink, at most to 0.
void Stack::Share(std::vector<Item>& items, float Item::*side, float room) const {
  float shares = 0;
  for (const Item& item : items) shares += item.Element->Grow;
  // Nobody grows: the sizes stay, and nothing is divided by zero.
  if (shares <= 0) return;
  const float left = room - LengthOf(items, side);
  for (Item& item : items) item.*side = std::max(0.0f, item.*side + left * item.Element->Grow / shares);
}

float Stack::WidthOfContent(const Ruler& ruler) const {
  float widest = 0;
  _items.clear();
  EachChild(Owner(), [&](Rectangle& child) {
    _items.push_back({&child, child.WishedWidth(ruler), 0});
    widest = std::max(widest, _items.back().Width);
  });
  return 2 * Padding.X + (Line == Line::Across ? LengthOf(_items, &Item::Width) : widest);
}

float Stack::HeightOfContent(const Ruler& ruler, float width) const {
  const std::vector<Item>& items = Measure(ruler, width);
  float highest = 0;
  for (const Item& item : items) highest = std::max(highest, item.Height);
  return 2 * Padding.Y + (Line == Line::Down ? LengthOf(items, &Item::Height) : highest);
}

void Stack::Arrange(const Ruler& ruler) {
  const Rect area = Owner().Get<Rectangle>()->Area();
  const float width = area.Width - 2 * Padding.X, height = area.Height - 2 * Padding.Y;
  std::vector<Item>& items = Measure(ruler, area.Width);
  const bool down = Line == Line::Down;
  if (down) Share(items, &Item::Height, height);

  // Measured after the sharing, so Pack only gets what the growing children haven't taken.
  const float left = down ? height - LengthOf(items, &Item::Height) : width - LengthOf(items, &Item::Width);
  float along = StartOf(Pack, left);
  for (Item& item : items) {
    if (!down && Align == Side::Fill && item.Element->FitHeight) item.Height = height;
    const float x = Padding.X + (down ? StartOf(Align, width - item.Width) : along);
    const float y = Padding.Y + (down ? along : StartOf(Align, height - item.Height));
    // Here y counts down from the top, while PlaceAt wants the bottom edge with y up. With the top
    // at 50, a y of 10 and a height of 20, the bottom is at 20.
    item.Element->PlaceAt({area.X + x, area.Top() - y - item.Height, item.Width, item.Height});
    along += Gap + (down ? item.Height : item.Width);
  }
}

// A width of 340 with 3 columns, a Padding of 10 and a Gap of 10 leaves 300, so 100 for each cell.
// The heights are then asked for at that width.
Vector2 Grid::CellFor(const Ruler& ruler, float width) const {
  Vector2 cell = Cell;
  const auto columns = static_cast<float>(std::max(1, Columns));
  if (cell.X <= 0) cell.X = (width - 2 * Padding.X - Gap.X * (columns - 1)) / columns;
  if (cell.Y <= 0)
    EachChild(Owner(),
              [&](const Rectangle& child) { cell.Y = std::max(cell.Y, child.WishedHeight(ruler, cell.X)); });
  return cell;
}

float Grid::WidthOfContent(const Ruler& ruler) const {
  float cell = Cell.X;
  // There is no width to divide yet, so the widest child decides.
  if (cell <= 0)
    EachChild(Owner(), [&](const Rectangle& child) { cell = std::max(cell, child.WishedWidth(ruler)); });
  const auto columns = static_cast<float>(std::max(1, Columns));
  return 2 * Padding.X + columns * cell + (columns - 1) * Gap.X;
}

float Grid::HeightOfContent(const Ruler& ruler, float width) const {
  int count = 0;
  EachChild(Owner(), [&](const Rectangle&) { ++count; });
  // Rounds up: 7 children in 3 columns need 3 rows. Without children there are 0 rows, and the max
  // below keeps the gaps from turning negative.
  const auto rows = static_cast<float>((count + std::max(1, Columns) - 1) / std::max(1, Columns));
  return 2 * Padding.Y + rows * CellFor(ruler, width).Y + std::max(0.0f, rows - 1) * Gap.Y;
}

void Grid::Arrange(const Ruler& ruler) {
  const Rect area = Owner().Get<Rectangle>()->Area();
  const Vector2 cell = CellFor(ruler, area.Width);
  int index = 0;
  EachChild(Owner(), [&](Rectangle& child) {
    const auto column = static_cast<float>(index % std::max(1, Columns));
    const auto row = static_cast<float>(index++ / std::max(1, Columns));
    child.PlaceAt({area.X + Padding.X + column * (cell.X + Gap.X),
                   area.Top() - Padding.Y - row * (cell.Y + Gap.Y) - cell.Y, cell.X, cell.Y});
  });
}

}  // namespace engine::canvas
