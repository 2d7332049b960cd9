/*
 * Draws a shape written as text commands into a white picture whose alpha is the cover.
 * Coordinates run from 0 to 100 in both directions, from the top left, whatever the size of the
 * picture. DrawOutline reads the fill and the line into a Path each, fills the first and then
 * strokes the second contour by contour.
 */
#include "engine/canvas/paint/Outline.h"

#include <ft2build.h>
#include FT_FREETYPE_H
#include FT_OUTLINE_H
#include FT_STROKER_H

#include <algorithm>
#include <utility>
#include <vector>

#include "engine/base/Errors.h"
#include "engine/base/NumberText.h"
#include "engine/base/Text.h"

namespace engine::canvas::paint {
namespace {

// FreeType fills any shape, not only letters. It counts in 64ths of a pixel, upwards.
struct Library {
  Library() {
    if (FT_Init_FreeType(&Handle)) throw Error("FreeType doesn't start");
  }
  ~Library() { FT_Done_FreeType(Handle); }
  FT_Library Handle = nullptr;
};

// Numbers follow their command, so a command is carried out only when the next one begins or the
// text ends. In "M 10 10 L 90 10" the L finishes the M, and the constructor's last Finish the L.
// Points and tags run in parallel; each contour has one entry in _ends, the index of its last
// point, and one in _closed.
class Path {
 public:
  Path(std::string_view text, float scaleX, float scaleY) : _text(text), _scaleX(scaleX), _scaleY(scaleY) {
    for (const std::string_view word : Split(text, ' '))
      if (!word.empty()) Take(word);
    Finish();
  }

  // Borrows this path's vectors, so the path must outlive the result. By the even-odd rule a
  // contour inside another one cuts a hole.
  FT_Outline Outline() {
    return {static_cast<short>(_ends.size()),
            static_cast<short>(_points.size()),
            _points.data(),
            _tags.data(),
            _ends.data(),
            FT_OUTLINE_EVEN_ODD_FILL};
  }
  bool IsClosed(std::size_t contour) const { return _closed[contour]; }

 private:
  void Take(std::string_view word) {
    if (const auto number = ParseNumber<float>(word)) {
      _numbers.push_back(*number);
    } else {
      Finish();
      if (word.size() != 1 || std::string_view("MLQCZO").find(word[0]) == std::string_view::npos)
        Refuse(word);
      _command = word[0];
    }
  }

  void Finish() {
    const std::vector<float> n = std::exchange(_numbers, {});
    const auto needs = [&](std::size_t count) {
      if (n.size() != count) Refuse(std::string(1, _command));
    };
    switch (std::exchange(_command, '\0')) {
      case 'M':
        needs(2);
        Begin();
        return Add(n[0], n[1], FT_CURVE_TAG_ON);
      case 'L':
        needs(2);
        return Add(n[0], n[1], FT_CURVE_TAG_ON);
      case 'Q':
        needs(4);
        Add(n[0], n[1], FT_CURVE_TAG_CONIC);
        return Add(n[2], n[3], FT_CURVE_TAG_ON);
      case 'C':
        needs(6);
        Add(n[0], n[1], FT_CURVE_TAG_CUBIC);
        Add(n[2], n[3], FT_CURVE_TAG_CUBIC);
        return Add(n[4], n[5], FT_CURVE_TAG_ON);
      case 'Z':
        needs(0);
        if (_closed.empty()) Refuse("Z");
        // Matters only for the line: a filled contour is closed in any case.
        _closed.back() = true;
        return;
      case 'O':
        needs(3);
        Begin();
        _closed.back() = true;
        return AddCircle(n[0], n[1], n[2]);
      default:
        // Numbers before the first command end up here. With none there is nothing to finish, as
        // at the very start.
        if (!n.empty()) Refuse(ToText(n[0]));
    }
  }

  void Begin() {
    _ends.push_back(0);
    _closed.push_back(false);
  }

  void Add(float x, float y, int tag) {
    if (_ends.empty()) Refuse("a beginning without M");
    // Turns y round, since FreeType counts upwards. In a picture 64 high, y = 25 lies 75 * 0.64 =
    // 48 pixels above the bottom, or 3072 in 64ths.
    _points.push_back({static_cast<FT_Pos>(x * _scaleX * 64), static_cast<FT_Pos>((100 - y) * _scaleY * 64)});
    _tags.push_back(static_cast<char>(tag));
    _ends.back() = static_cast<short>(_points.size() - 1);
  }

  void AddCircle(float x, float y, float radius) {
    constexpr float bend = 0.5523f;  // where the control points of a quarter stand
    float from[] = {radius, 0};
    Add(x + from[0], y, FT_CURVE_TAG_ON);
    for (int quarter = 0; quarter < 4; ++quarter) {
      // A quarter turn of the spoke. With radius 10 the first quarter goes from (10, 0) to (0,
      // 10), with control points at (10, 5.523) and (5.523, 10).
      const float to[] = {-from[1], from[0]};
      Add(x + from[0] + to[0] * bend, y + from[1] + to[1] * bend, FT_CURVE_TAG_CUBIC);
      Add(x + to[0] + from[0] * bend, y + to[1] + from[1] * bend, FT_CURVE_TAG_CUBIC);
      // The last quarter ends at the first point, which closing the contour reaches without a
      // second copy.
      if (quarter < 3) Add(x + to[0], y + to[1], FT_CURVE_TAG_ON);
      std::copy(to, to + 2, from);
    }
  }

  [[noreturn]] void Refuse(std::string_view what) const {
    throw ArgumentError("\"" + std::string(what) + "\" makes no sense in \"" + std::string(_text) + "\"");
  }

  std::string_view _text;
  float _scaleX;
  float _scaleY;
  char _command = '\0';
  std::vector<float> _numbers;
  std::vector<FT_Vector> _points;
  std::vector<char> _tags;
  std::vector<short> _ends;
  std::vector<bool> _closed;
};

void Render(const Library& library, FT_Outline outline, render::Image& image) {
  if (outline.n_points == 0) return;
  std::vector<std::uint8_t> cover(std::size_t{1} * image.Width * image.Height);
  FT_Bitmap bitmap{};
  bitmap.width = image.Width;
  bitmap.rows = image.Height;
  // A positive pitch puts the top row first, as in the image.
  bitmap.pitch = image.Width;
  bitmap.buffer = cover.data();
  bitmap.num_grays = 256;
  bitmap.pixel_mode = FT_PIXEL_MODE_GRAY;
  FT_Outline_Get_Bitmap(library.Handle, &outline, &bitmap);
  // The larger cover wins, so a soft edge drawn later doesn't thin out what is already there.
  for (std::size_t i = 0; i < cover.size(); ++i)
    image.Pixels[i * 4 + 3] = std::max(image.Pixels[i * 4 + 3], cover[i]);
}

void RenderLine(const Library& library, Path& path, float width, render::Image& image) {
  FT_Stroker stroker = nullptr;
  FT_Stroker_New(library.Handle, &stroker);
  // The stroker takes half the width in 64ths, hence 32: a line of 3 pixels gives 96, a radius of
  // 1.5.
  FT_Stroker_Set(stroker, static_cast<FT_Fixed>(width * 32), FT_STROKER_LINECAP_ROUND,
                 FT_STROKER_LINEJOIN_ROUND, 0);
  const FT_Outline all = path.Outline();
  for (short contour = 0, first = 0; contour < all.n_contours; first = all.contours[contour++] + 1) {
    // Counts from the contour's own first point, because the outline below starts there.
    short end = static_cast<short>(all.contours[contour] - first);
    FT_Outline one{1, static_cast<short>(end + 1), all.points + first, all.tags + first, &end, 0};
    // Open contours get round caps at their ends, closed ones a border on either side.
    FT_Stroker_ParseOutline(stroker, &one, !path.IsClosed(contour));
    FT_UInt points = 0, contours = 0;
    FT_Stroker_GetCounts(stroker, &points, &contours);
    FT_Outline line;
    if (!FT_Outline_New(library.Handle, points, static_cast<FT_Int>(contours), &line)) {
      // Export appends behind the points already counted, and a new outline counts all it has room
      // for.
      line.n_points = line.n_contours = 0;
      FT_Stroker_Export(stroker, &line);
      Render(library, line, image);
      FT_Outline_Done(library.Handle, &line);
    }
  }
  FT_Stroker_Done(stroker);
}

}  // namespace

render::Image DrawOutline(const Outline& outline, int width, int height) {
  render::Image image{width, height, std::vector<std::uint8_t>(std::size_t{4} * width * height, 255)};
  for (std::size_t i = 3; i < image.Pixels.size(); i += 4) image.Pixels[i] = 0;
  const Library library;
  const float scaleX = width / 100.0f, scaleY = height / 100.0f;
  Path shape(outline.Fill, scaleX, scaleY), line(outline.Line, scaleX, scaleY);
  Render(library, shape.Outline(), image);
  // The smaller scale keeps the line equally wide in all directions: at 200 by 100 a width of 4 is
  // 4 pixels.
  if (outline.LineWidth > 0) RenderLine(library, line, outline.LineWidth * std::min(scaleX, scaleY), image);
  return image;
}

}  // namespace engine::canvas::paint
