/*
 * Turns rectangles into clipped, coloured triangles on a sheet. A rectangle becomes four corners,
 * which are cut in the element's pixels, moved to the screen by the place, and cut again by the
 * window there. What is left is appended to the sheet, and draws in a row from the same image
 * share a batch.
 */
#include "engine/canvas/paint/Brush.h"

#include <utility>

#include "engine/base/Maths.h"

namespace engine::canvas::paint {
namespace {

// Red is in the lowest byte and alpha in the highest. A part of 0.5 becomes 128.
std::uint32_t Packed(const Color& color, float alpha) {
  const auto byte = [](float part) { return static_cast<std::uint32_t>(Clamp01(part) * 255 + 0.5f); };
  return byte(color.R) | byte(color.G) << 8 | byte(color.B) << 16 | byte(color.A * alpha) << 24;
}

}  // namespace

void Brush::SetWindow(const Rect* window) {
  _window.clear();
  if (!window) return;
  // Upper bounds are written with both signs turned: x <= 110 becomes -x >= -110.
  _window = {
      {{1, 0}, window->X}, {{-1, 0}, -window->Right()}, {{0, 1}, window->Y}, {{0, -1}, -window->Top()}};
}

void Brush::Draw(const Region& region, const Rect& area, const Color& color) {
  if (region.Width <= 0) return;
  const auto size = static_cast<float>(_atlas.Size());
  Draw(_atlas.Id(), {region.X / size, region.Y / size, region.Width / size, region.Height / size}, area,
       color);
}

void Brush::DrawImage(render::ImageId image, const Rect& area, const Color& color) {
  // Starts at the last row and goes backwards, since the first row is the lowest.
  Draw(image, {0, 1, 1, -1}, area, color);
}

void Brush::Draw(render::ImageId image, const Rect& source, const Rect& area, const Color& color) {
  const std::uint32_t rgba = Packed(color, _alpha);
  if (rgba >> 24 == 0 || area.Width <= 0 || area.Height <= 0) return;

  _corners = {{{area.X, area.Y}, {source.X, source.Y}},
              {{area.Right(), area.Y}, {source.Right(), source.Y}},
              {{area.Right(), area.Top()}, {source.Right(), source.Top()}},
              {{area.X, area.Top()}, {source.X, source.Top()}}};
  for (const Cut& cut : _cuts) Apply(cut);
  for (Corner& corner : _corners) corner.At = _place * corner.At;
  for (const Cut& cut : _window) Apply(cut);
  if (_corners.size() < 3) return;

  if (_sheet.Batches.empty() || _sheet.Batches.back().Image != image)
    _sheet.Batches.push_back({image, {}, static_cast<std::uint32_t>(_sheet.Indices.size()), 0});
  const auto first = static_cast<std::uint32_t>(_sheet.Vertices.size());
  for (const auto& [at, from] : _corners) _sheet.Vertices.push_back({at.X, at.Y, from.X, from.Y, rgba});
  // A fan round the first corner, which works because cutting a rectangle leaves it convex. Five
  // corners give the triangles 0 1 2, 0 2 3 and 0 3 4.
  for (std::uint32_t i = 2; i < _corners.size(); ++i)
    _sheet.Indices.insert(_sheet.Indices.end(), {first, first + i - 1, first + i});
  _sheet.Batches.back().IndexCount =
      static_cast<std::uint32_t>(_sheet.Indices.size()) - _sheet.Batches.back().FirstIndex;
}

void Brush::Apply(const Cut& cut) {
  const auto depth = [&](const Corner& corner) {
    return corner.At.X * cut.Inwards.X + corner.At.Y * cut.Inwards.Y - cut.Distance;
  };
  bool isWhole = true;
  for (const Corner& corner : _corners) isWhole &= depth(corner) >= 0;
  if (isWhole) return;

  // Walks round the edges, keeps the corners inside and adds one wherever an edge crosses the
  // line. Nothing is left when all corners lie outside.
  const std::vector<Corner> before = std::exchange(_corners, {});
  for (std::size_t i = 0; i < before.size(); ++i) {
    const Corner &a = before[i], &b = before[(i + 1) % before.size()];
    const float inA = depth(a), inB = depth(b);
    if (inA >= 0) _corners.push_back(a);
    if ((inA >= 0) != (inB >= 0)) {
      // With depths 3 and -1 the crossing is 3/4 of the way from a to b. The signs differ, so the
      // divisor is never 0.
      const float way = inA / (inA - inB);
      _corners.push_back({a.At + (b.At - a.At) * way, a.Source + (b.Source - a.Source) * way});
    }
  }
}

}  // namespace engine::canvas::paint
