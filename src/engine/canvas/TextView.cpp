/*
 * Measures and paints a text. Layouts ask for its width and then its height, and Paint draws it
 * later; all three go through Set, which keeps the finished block until the text or its shape
 * changes. Measuring is done in pixels and answered in units of the canvas.
 */
#include "engine/canvas/TextView.h"

#include <algorithm>
#include <cmath>
#include <utility>

#include "engine/canvas/Canvas.h"
#include "engine/canvas/Easel.h"
#include "engine/canvas/Rectangle.h"

namespace engine::canvas {

TextView::TextView(TextLook look) : _look(std::move(look)) {
  // Paint uses this copy of the colour, not the one in the look.
  Color = _look.Color;
  Touch = _look.Touch;
}

void TextView::SetText(std::string text) {
  // The same text again tells no listener.
  if (text == _look.Text) return;
  _look.Text = std::move(text);
  _changed.Fire();
}

// The callers have three settings, _unbroken, _broken and _cut, because one shared setting would
// be built anew at every switch between their shapes. The block returned lasts until the same
// setting is built again.
const paint::TextBlock& TextView::Set(Setting& setting, paint::Fonts& fonts, float scale, float width,
                                      float height) const {
  const paint::TextShape shape{.Size = _look.Size * scale,
                               .TagScale = scale * Canvas::UsualHeight / TagScreenHeight,
                               .Bold = _look.Bold,
                               .Align = _look.Align,
                               .Width = width,
                               .Height = height,
                               .Wrap = _look.Wrap};
  if (setting.Shape != shape || setting.Text != _look.Text)
    setting = {_look.Text, shape, {fonts, paint::ReadMarkup(_look.Text), shape}};
  return setting.Block;
}

float TextView::WidthOfContent(const Ruler& ruler) const {
  const float pixels = Set(_unbroken, ruler.Fonts, ruler.Scale, 0, 0).Width();
  // One more, since edges are rounded to pixels.
  return (std::ceil(pixels) + 1) / ruler.Scale + 2 * _look.Padding.X;
}

// In whole pixels: a width of 110 with a padding of 5 at a scale of 1.5 gives 150. It is at least
// 1, even when the padding takes up everything.
float TextView::PixelsForLine(float width, float scale) const {
  return std::max(1.0f, std::round((width - 2 * _look.Padding.X) * scale));
}

float TextView::HeightOfContent(const Ruler& ruler, float width) const {
  const float line = PixelsForLine(width, ruler.Scale);
  // Uses the setting and line width that Paint uses too, so a text measured at its final width
  // needn't be set again.
  return Set(_broken, ruler.Fonts, ruler.Scale, line, 0).Height() / ruler.Scale + 2 * _look.Padding.Y;
}

void TextView::Paint(const Easel& easel) const {
  if (_look.Text.empty()) return;
  const Vector2 padding = _look.Padding * easel.Scale;
  // The easel's width depends on where the element's edges lie between the pixels. A line that is shorter
  // than the measured one could break once more, and the last words would have no room.
  const float width = PixelsForLine(Owner().Get<Rectangle>()->Area().Width, easel.Scale);
  const float height = easel.Height - 2 * padding.Y;
  const paint::TextBlock* block = &Set(_broken, easel.Fonts, easel.Scale, width, 0);
  // One pixel too many is let pass, as rounding can cause that. Beyond it the text is set again
  // with the height as a limit.
  if (block->Height() > height + 1)
    block = &Set(_cut, easel.Fonts, easel.Scale, width, std::max(1.0f, height));

  const float left = height - block->Height();
  const float down = _look.Stand == Side::Middle ? left / 2 : _look.Stand == Side::End ? left : 0;
  const Vector2 at = {std::round(padding.X), std::round(padding.Y + down)};
  if (_look.Edge > 0) {
    const float step = std::max(1.0f, std::round(_look.Edge * easel.Scale));
    // Four copies, shifted diagonally by at least one pixel, make the edge. They go first, so that
    // the text lies on top.
    for (const Vector2 side : {Vector2{-step, -step}, {step, -step}, {-step, step}, {step, step}})
      block->DrawPlain(easel.Fonts, easel.Brush, at + side, _look.EdgeColor);
  }
  block->Draw(easel.Fonts, easel.Brush, at, Color);
}

}  // namespace engine::canvas
