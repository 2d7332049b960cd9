/*
 * Gives each sprite its number and scales pictures made of pixels to the size asked for, by
 * averaging areas.
 */
#include "engine/canvas/Sprite.h"

#include <algorithm>

namespace engine::canvas {

Sprite::Sprite(std::string name) : _name(std::move(name)) {
  // One counter serves all sprites, and the first gets 1.
  static int lastId = 0;
  _id = ++lastId;
}

float ImageSprite::Proportion() const {
  return _image.Height > 0 ? static_cast<float>(_image.Width) / _image.Height : 1;
}

// Each new pixel is the mean of all that it covers, clear ones counting for little.
render::Image ImageSprite::Draw(int width, int height) const {
  render::Image drawn{width, height, std::vector<std::uint8_t>(std::size_t{4} * width * height)};
  const float stepX = static_cast<float>(_image.Width) / width,
              stepY = static_cast<float>(_image.Height) / height;
  for (int y = 0; y < height; ++y)
    for (int x = 0; x < width; ++x) {
      // The box is at least one source pixel wide, also when enlarging. From 16 to 32 pixels the
      // step is 0.5, and x = 1 covers 0.5 to 1.5, half of each of two pixels.
      const float left = x * stepX, right = left + std::max(stepX, 1.0f);
      const float top = y * stepY, bottom = top + std::max(stepY, 1.0f);
      float sum[4] = {}, weights = 0;
      for (int row = static_cast<int>(top); row < std::min<float>(bottom, _image.Height); ++row)
        for (int column = static_cast<int>(left); column < std::min<float>(right, _image.Width); ++column) {
          const float weight = (std::min<float>(right, column + 1) - std::max<float>(left, column)) *
                               (std::min<float>(bottom, row + 1) - std::max<float>(top, row));
          const std::uint8_t* pixel = &_image.Pixels[std::size_t{4} * (row * _image.Width + column)];
          // Colours count by their alpha, so the hidden colour of clear pixels doesn't bleed into
          // the edges. An opaque red pixel beside a clear one gives full red with an alpha of 128.
          for (int part = 0; part < 3; ++part) sum[part] += weight * pixel[3] * pixel[part];
          sum[3] += weight * pixel[3];
          weights += weight;
        }
      // Nothing visible here: the pixel stays at the zeros it was made with, and the division by
      // sum[3] is avoided.
      if (sum[3] <= 0) continue;
      std::uint8_t* to = &drawn.Pixels[std::size_t{4} * (y * width + x)];
      for (int part = 0; part < 3; ++part) to[part] = static_cast<std::uint8_t>(sum[part] / sum[3] + 0.5f);
      to[3] = static_cast<std::uint8_t>(sum[3] / weights + 0.5f);
    }
  return drawn;
}

}  // namespace engine::canvas
