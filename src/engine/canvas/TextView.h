#pragma once

#include <string>

#include "engine/canvas/Content.h"
#include "engine/canvas/Graphic.h"
#include "engine/canvas/Stack.h"
#include "engine/canvas/paint/TextBlock.h"
#include "engine/describe/Describe.h"
#include "engine/streams/Subject.h"

namespace engine::canvas {

using paint::Align;

// How a text looks. Lengths in units of the canvas.
struct TextLook {
  std::string Text;
  engine::Color Color;
  float Size = 28;
  bool Bold = false;
  canvas::Align Align = canvas::Align::Left;
  Side Stand = Side::Middle;  // where it stands in its rectangle, from the top
  bool Wrap = true;           // or each line ends where the rectangle does
  Vector2 Padding;
  float Edge = 0;  // a line round the letters, where the ground may have any colour
  engine::Color EdgeColor;
  bool Touch = false;
};
MARKS(TextLook, {.MayMiss = true})
DESCRIBE(TextLook, Text, Color, Size, Bold, Align, Stand, Wrap, Padding, Edge, EdgeColor, Touch)

// A text with the tags of paint/Markup.h. What does not fit ends with an ellipsis.
class TextView : public Graphic, public IContent {
 public:
  // Sizes in texts are counted as on a screen of this many rows.
  static constexpr float TagScreenHeight = 675;

  explicit TextView(TextLook look = {});

  const std::string& Text() const { return _look.Text; }
  void SetText(std::string text);
  // Fires when the text has changed. A listener may change it again.
  const streams::Subject<>& Changed() const { return _changed; }

  void Paint(const Easel& easel) const override;
  float WidthOfContent(const Ruler& ruler) const override;
  float HeightOfContent(const Ruler& ruler, float width) const override;

 private:
  // A text is set once and painted in many frames.
  struct Setting {
    std::string Text;
    paint::TextShape Shape;
    paint::TextBlock Block;
  };
  float PixelsForLine(float width, float scale) const;
  const paint::TextBlock& Set(Setting& setting, paint::Fonts& fonts, float scale, float width,
                              float height) const;

  TextLook _look;
  streams::Subject<> _changed;
  mutable Setting _unbroken;
  mutable Setting _broken;
  mutable Setting _cut;
};

}  // namespace engine::canvas
