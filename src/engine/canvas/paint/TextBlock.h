#pragma once

#include <optional>
#include <vector>

#include "engine/base/Color.h"
#include "engine/base/EnumNames.h"
#include "engine/base/Vector.h"
#include "engine/canvas/paint/Markup.h"

namespace engine::canvas::paint {

class Brush;
class Fonts;

ENUM(Align, Left, Center, Right)

// How a text shall be set. Lengths in pixels.
struct TextShape {
  float Size = 0;
  float TagScale = 1;  // pixels for each unit of a size tag
  bool Bold = false;
  paint::Align Align = paint::Align::Left;
  float Width = 0;   // lines are broken to it and aligned within it; 0: as wide as they are
  float Height = 0;  // what goes beyond it is left out, and an ellipsis says so; 0: all is there
  bool Wrap = true;  // or lines end with an ellipsis where the width ends

  bool operator==(const TextShape&) const = default;
};

// A text set in lines, ready to be drawn as often as it is needed.
class TextBlock {
 public:
  TextBlock() = default;
  TextBlock(Fonts& fonts, const std::vector<Letter>& text, const TextShape& shape);

  float Width() const { return _width; }
  float Height() const { return _height; }
  bool IsCut() const { return _isCut; }

  void Draw(Fonts& fonts, Brush& brush, Vector2 at, const Color& color) const;
  void DrawPlain(Fonts& fonts, Brush& brush, Vector2 at, const Color& color) const;  // one colour for all

 private:
  struct Placed {
    char32_t Code = 0;
    int Pixels = 0;
    bool Bold = false;
    std::optional<engine::Color> Color;
    float Advance = 0;
    Vector2 At;  // on the line that it stands on
  };
  using Line = std::vector<Placed>;

  static std::vector<Line> Break(Fonts& fonts, const std::vector<Letter>& text, const TextShape& shape);
  void Shorten(Fonts& fonts, Line& line, const TextShape& shape);
  void DrawLetter(Fonts& fonts, Brush& brush, const Placed& letter, Vector2 at, const Color& color) const;

  std::vector<Placed> _letters;
  float _width = 0;
  float _height = 0;
  bool _isCut = false;
};

}  // namespace engine::canvas::paint
