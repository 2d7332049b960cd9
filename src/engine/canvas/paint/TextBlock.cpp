/*
 * Sets text in lines once, so that drawing only adds an offset and fetches glyphs. The constructor
 * lets Break make the lines, drops those beyond the height, shortens those that are too wide, and
 * only then places the letters, because alignment needs the final widths.
 */
#include "engine/canvas/paint/TextBlock.h"

#include <algorithm>
#include <cmath>

#include "engine/canvas/paint/Brush.h"
#include "engine/canvas/paint/Fonts.h"

namespace engine::canvas::paint {
namespace {

constexpr float LineHeight = 1.25f;  // times the size of its largest letter
constexpr float Rounding = 0.5f;     // a text fits into the width that it was measured to have

// Blanks at the end do not count, those between letters do: advances of 10, blank 5, 10, blank 5
// give 25.
template <class Letters>
float WidthOf(const Letters& letters) {
  float width = 0, withoutBlanks = 0;
  for (const auto& letter : letters) {
    width += letter.Advance;
    if (letter.Code != ' ') withoutBlanks = width;
  }
  return withoutBlanks;
}

// An empty line has no letter to measure, so it takes the text's own size and still has a height.
template <class Letters>
float SizeOf(const Letters& letters, const TextShape& shape) {
  int largest = 0;
  for (const auto& letter : letters) largest = std::max(largest, letter.Pixels);
  return letters.empty() ? std::round(shape.Size) : static_cast<float>(largest);
}

}  // namespace

TextBlock::TextBlock(Fonts& fonts, const std::vector<Letter>& text, const TextShape& shape) {
  std::vector<Line> lines = Break(fonts, text, shape);

  std::size_t fitting = 0;
  // The first line stays even if it alone is too high. Letters of 20 pixels make lines of 25, so a
  // Height of 60 keeps two: a third would reach 75, more than 60.5.
  for (; fitting < lines.size(); ++fitting) {
    const float height = std::round(SizeOf(lines[fitting], shape) * LineHeight);
    if (fitting > 0 && shape.Height > 0 && _height + height > shape.Height + Rounding) break;
    _height += height;
  }
  // Break gives at least one line and the first is never refused, so back() has a line to work on.
  if (fitting < lines.size()) {
    lines.resize(fitting);
    Shorten(fonts, lines.back(), shape);
  }
  for (Line& line : lines) {
    if (shape.Width > 0 && !shape.Wrap && WidthOf(line) > shape.Width + Rounding) Shorten(fonts, line, shape);
    _width = std::max(_width, WidthOf(line));
  }

  const float room = shape.Width > 0 ? shape.Width : _width;
  float top = 0;
  for (const Line& line : lines) {
    // At size 20 the line is 25 high. Capitals 14 high then give a base of round(19.5) = 20, which
    // leaves 6 above them and 5 below.
    const float size = SizeOf(line, shape), height = std::round(size * LineHeight);
    // Capitals stand in the middle of their line: so does a caption in its button.
    const float base = std::round(top + (height + fonts.CapitalHeight(static_cast<int>(size))) / 2);
    // Can be negative, as when a single letter is wider than the room; centred or right-aligned
    // text then begins left of 0.
    const float left = room - WidthOf(line);
    float x = shape.Align == Align::Left ? 0 : shape.Align == Align::Right ? left : left / 2;
    for (Placed letter : line) {
      letter.At = {x, base};
      x += letter.Advance;
      if (letter.Code != ' ') _letters.push_back(letter);
    }
    top += height;
  }
}

std::vector<TextBlock::Line> TextBlock::Break(Fonts& fonts, const std::vector<Letter>& text,
                                              const TextShape& shape) {
  std::vector<Line> lines(1);
  float width = 0;
  for (const Letter& letter : text) {
    if (letter.Code == '\n') {
      lines.emplace_back();
      width = 0;
      continue;
    }
    const int pixels = std::max(
        1, static_cast<int>(std::round(letter.Size > 0 ? letter.Size * shape.TagScale : shape.Size)));
    const bool bold = shape.Bold || letter.Bold;
    const float advance = fonts.Get(letter.Code, pixels, bold).Advance;
    // A blank never causes a break. It may hang over the edge, where WidthOf leaves it out.
    const bool isTooWide = shape.Wrap && shape.Width > 0 && width + advance > shape.Width + Rounding;
    if (isTooWide && letter.Code != ' ' && !lines.back().empty()) {
      // The word goes to the next line, unless it fills this one alone.
      const auto blank = std::find_if(lines.back().rbegin(), lines.back().rend(),
                                      [](const Placed& one) { return one.Code == ' '; });
      // base() is the place after the blank, so the blank stays behind. In "ab cd" with advances
      // of 10 and a Width of 40, d would reach 50: c moves down, width becomes 10, and d follows.
      // Without a blank nothing moves, and the letter itself begins the next line.
      const auto word = blank == lines.back().rend() ? lines.back().end() : blank.base();
      Line next(word, lines.back().end());
      lines.back().erase(word, lines.back().end());
      width = 0;
      for (const Placed& moved : next) width += moved.Advance;
      lines.push_back(std::move(next));
    }
    lines.back().push_back({letter.Code, pixels, bold, letter.Color, advance, {}});
    width += advance;
  }
  return lines;
}

// Takes letters off the end until the ellipsis fits, and blanks so that none stands before it.
// Without a Width only blanks go. An ellipsis that is too wide even alone still stays.
void TextBlock::Shorten(Fonts& fonts, Line& line, const TextShape& shape) {
  _isCut = true;
  Placed ellipsis{U'…', std::max(1, static_cast<int>(std::round(shape.Size))), shape.Bold, {}, 0, {}};
  // Copied before letters are removed, so the ellipsis has the size, weight and colour of the
  // line's former end.
  if (!line.empty()) ellipsis = line.back();
  ellipsis.Code = U'…';
  ellipsis.Advance = fonts.Get(U'…', ellipsis.Pixels, ellipsis.Bold).Advance;
  while (!line.empty() && (line.back().Code == ' ' ||
                           (shape.Width > 0 && WidthOf(line) + ellipsis.Advance > shape.Width + Rounding)))
    line.pop_back();
  line.push_back(ellipsis);
}

void TextBlock::Draw(Fonts& fonts, Brush& brush, Vector2 at, const Color& color) const {
  for (const Placed& letter : _letters) {
    Color own = letter.Color.value_or(color);
    // Lets tagged letters fade with the rest: an own alpha of 0.5 under a color.A of 0.5 gives
    // 0.25.
    if (letter.Color) own.A *= color.A;
    DrawLetter(fonts, brush, letter, at, own);
  }
}

void TextBlock::DrawPlain(Fonts& fonts, Brush& brush, Vector2 at, const Color& color) const {
  for (const Placed& letter : _letters) DrawLetter(fonts, brush, letter, at, color);
}

void TextBlock::DrawLetter(Fonts& fonts, Brush& brush, const Placed& letter, Vector2 at,
                           const Color& color) const {
  const Glyph& glyph = fonts.Get(letter.Code, letter.Pixels, letter.Bold);
  // The pen stands on the base line and y grows downwards, so Rise is subtracted below. Rounding
  // keeps the glyph on whole pixels.
  const Vector2 pen = at + letter.At;
  brush.Draw(glyph.Picture,
             {std::round(pen.X + glyph.Left), std::round(pen.Y - glyph.Rise),
              static_cast<float>(glyph.Picture.Width), static_cast<float>(glyph.Picture.Height)},
             color);
}

}  // namespace engine::canvas::paint
