/*
 * Holds the keys of one element as plain data, which Translator fills from a merged value and
 * turns into scripts. The optional fields tell a key that was left out from one that is zero or
 * empty, and the translation depends on that difference.
 */
#pragma once

#include <optional>
#include <string>

#include "engine/canvas/ImageView.h"
#include "engine/canvas/TextView.h"
#include "engine/canvas/panels/Spot.h"
#include "engine/describe/Value.h"
#include "engine/input/Keys.h"

namespace engine::canvas::panels {

// An element as a panel's file tells it; docs/panels.md explains each key. Colours are names of the palette,
// with or without an alpha ("Night 55%"), or "#RRGGBB".
struct Element {
  std::string Use;
  std::string Style;

  std::optional<Spot> At;
  Vector2 Offset;
  // Left out, the size is fitted to the content; without content, a spot that does not stretch
  // that way is a fault.
  std::optional<float> Width;
  std::optional<float> Height;
  float Grow = 0;
  float Turn = 0;
  bool Off = false;

  // Empty means no colour. A box is still made for a Frame, or for Touch without a picture or
  // symbol.
  std::string Fill;
  float Corners = 0;
  float Frame = 0;
  std::string FrameColor;
  float Shadow = 0;
  std::string ShadowColor;
  std::optional<std::string> Picture;
  std::optional<std::string> Symbol;
  canvas::Filling Filling = canvas::Filling::Across;
  float Amount = 1;

  std::optional<std::string> Text;
  float TextSize = 28;
  bool Bold = false;
  canvas::Align TextAlign = canvas::Align::Left;
  Side TextStand = Side::Middle;
  bool OneLine = false;
  float TextEdge = 0;
  std::string TextEdgeColor;
  // Empty takes the ink of the element above; it colours both Text and Symbol.
  std::string Ink;

  std::optional<Line> Stack;
  int Columns = 0;
  Vector2 Cell;
  std::optional<Line> Scroll;
  float Gap = 0;
  Vector2 Padding;
  Side Align = Side::Fill;
  Side Pack = Side::Start;

  bool Touch = false;
  input::Key Key = input::Key::None;
  std::string Pressed;
  std::string Refusing;

  // Kept as raw values: scripts are passed on by name, and each child is completed and read as an
  // Element of its own later.
  OrderedMap<std::string, describe::Value> Scripts;
  OrderedMap<std::string, describe::Value> Children;
};
// Keys may be left out and then keep the defaults above. A new field must also be named in
// DESCRIBE to be read.
MARKS(Element, {.MayMiss = true})
DESCRIBE(Element, Use, Style, At, Offset, Width, Height, Grow, Turn, Off, Fill, Corners, Frame, FrameColor,
         Shadow, ShadowColor, Picture, Symbol, Filling, Amount, Text, TextSize, Bold, TextAlign, TextStand,
         OneLine, TextEdge, TextEdgeColor, Ink, Stack, Columns, Cell, Scroll, Gap, Padding, Align, Pack,
         Touch, Key, Pressed, Refusing, Scripts, Children)

}  // namespace engine::canvas::panels
