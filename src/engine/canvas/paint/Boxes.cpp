#include "engine/canvas/paint/Boxes.h"

#include <algorithm>
#include <cmath>

#include "engine/base/Maths.h"

namespace engine::canvas::paint {
namespace {

// How far the picture reaches from the box's corner into the box: beyond, all rows and columns are alike.
int Inside(const BoxShape& shape) {
  return std::max(shape.Radius, shape.Line) + (shape.Blur + 1) / 2;
}
constexpr int Between = 3;

int Outside(const BoxShape& shape) {
  return (shape.Blur + 1) / 2;
}

// A box just large enough to hold its four corners and a few rows and columns between them, all alike: the
// middle one is stretched.
render::Image PaintCorners(const BoxShape& shape) {
  const int edge = Inside(shape) + Outside(shape), size = 2 * edge + Between;
  const float half = Inside(shape) + Between / 2.0f;
  const auto radius = static_cast<float>(shape.Radius);
  const float softness = std::max(1.0f, static_cast<float>(shape.Blur));
  render::Image image{size, size, std::vector<std::uint8_t>(std::size_t{4} * size * size, 255)};
  for (int y = 0; y < size; ++y)
    for (int x = 0; x < size; ++x) {
      // Distance to the outline, negative inside.
      const float across = std::abs(x - size / 2) - half + radius,
                  down = std::abs(y - size / 2) - half + radius;
      const float distance = std::hypot(std::max(across, 0.0f), std::max(down, 0.0f)) +
                             std::min(std::max(across, down), 0.0f) - radius;
      float cover = Clamp01(0.5f - distance / softness);
      if (shape.Blur) cover = cover * cover * (3 - 2 * cover);
      if (shape.Line) cover = std::min(cover, Clamp01(0.5f + distance + shape.Line));
      image.Pixels[std::size_t{4} * (y * size + x) + 3] = static_cast<std::uint8_t>(cover * 255 + 0.5f);
    }
  return image;
}

}  // namespace

void Boxes::Draw(Brush& brush, const Rect& area, BoxShape shape, const Color& color) {
  const int room = static_cast<int>(std::min(area.Width, area.Height) / 2);
  shape.Radius = std::min(shape.Radius, room);
  if (shape == BoxShape{}) return brush.Fill(area, color);

  const Region& corners = Corners(shape);
  const int edge = (corners.Width - Between) / 2;
  const auto outside = static_cast<float>(Outside(shape));
  const Rect whole{area.X - outside, area.Y - outside, area.Width + 2 * outside, area.Height + 2 * outside};
  // In a very small box the corners would overlap.
  const float across = std::min<float>(edge, whole.Width / 2), down = std::min<float>(edge, whole.Height / 2);
  const float widths[] = {across, whole.Width - 2 * across, across};
  const float heights[] = {down, whole.Height - 2 * down, down};
  const int sources[] = {0, edge + Between / 2, edge + Between}, lengths[] = {edge, 1, edge};

  float y = whole.Y;
  for (int row = 0; row < 3; y += heights[row++]) {
    float x = whole.X;
    for (int column = 0; column < 3; x += widths[column++]) {
      if (shape.Line && row == 1 && column == 1) continue;
      brush.Draw({corners.X + sources[column], corners.Y + sources[row], lengths[column], lengths[row]},
                 {x, y, widths[column], heights[row]}, color);
    }
  }
}

const Region& Boxes::Corners(const BoxShape& shape) {
  if (_edition != _atlas.Edition()) _corners.clear();
  _edition = _atlas.Edition();
  const auto [at, isNew] = _corners.try_emplace(shape);
  if (isNew) at->second = _atlas.Add(PaintCorners(shape));
  return at->second;
}

}  // namespace engine::canvas::paint
