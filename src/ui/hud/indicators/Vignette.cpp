/*
 * Draws a small white picture whose alpha rises towards the edges, then stretches it over the
 * element in the element's colour.
 */
#include "ui/hud/indicators/Vignette.h"

#include <cmath>

#include "engine/base/Maths.h"
#include "engine/canvas/Easel.h"

namespace ui::hud {
namespace {

// Few pixels are enough, because the picture is blurred anyway.
constexpr int Columns = 96;
constexpr int Rows = 54;

}  // namespace

engine::render::Image Vignette::Shade::Draw(int width, int height) const {
  // All bytes begin at 255, and only the fourth of each pixel is changed below, so the tint comes
  // from Color alone.
  engine::render::Image image{width, height, std::vector<std::uint8_t>(std::size_t{4} * width * height, 255)};
  const auto fromMiddle = [](int i, int count) {
    // Measures from the centre of the pixel: of 96 columns the first gives about 0.99 and the 48th
    // about 0.01.
    return std::abs(2 * (static_cast<float>(i) + 0.5f) / static_cast<float>(count) - 1);
  };
  for (int y = 0; y < height; ++y)
    for (int x = 0; x < width; ++x) {
      const float across = fromMiddle(x, width), up = fromMiddle(y, height);
      // The fourth root of the sum of fourth powers, which makes rounded rectangles instead of
      // ellipses. The middle of an edge gives about 1, a corner about 1.19.
      const float outwards = std::sqrt(std::hypot(across * across, up * up));
      const float way = engine::Clamp01((outwards - 0.6f) / 0.6f);
      // Smooth at both ends. The middle of an edge has a way of about 0.67 and a cover of 0.74,
      // while a corner is almost fully covered.
      const float cover = way * way * (3 - 2 * way);
      image.Pixels[std::size_t{4} * (y * width + x) + 3] = static_cast<std::uint8_t>(cover * 255 + 0.5f);
    }
  return image;
}

void Vignette::Paint(const engine::canvas::Easel& easel) const {
  if (Color.A <= 0) return;
  // The outermost pixels would fade into what lies beside them in the atlas.
  const float across = easel.Width / Columns, down = easel.Height / Rows;
  // An element of 960 by 540 is drawn from -10 with 980 by 560, which puts the outermost pixels
  // just outside it.
  easel.Brush.Draw(easel.Pictures.Get(_shade, Columns, Rows),
                   {-across, -down, easel.Width + 2 * across, easel.Height + 2 * down}, Color);
}

}  // namespace ui::hud
