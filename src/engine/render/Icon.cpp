#include "engine/render/Icon.h"

#include <algorithm>
#include <cmath>
#include <limits>

#include "engine/base/Maths.h"

namespace engine::render {

Eye EyeForIcon(const Scenery& scenery, Vector2 turn, int size, int margin) {
  Eye eye{.Place = Affine::At({}, Quaternion::Euler(30, 180 + turn.X, turn.Y))};
  const float infinity = std::numeric_limits<float>::infinity();
  Vector3 least = Vector3::One() * infinity, most = Vector3::One() * -infinity;
  for (const Instance& instance : scenery.All())
    for (const Vertex& vertex : instance.Shape->Vertices) {
      const Vector3 at = instance.Place * vertex.Position;
      const Vector3 seen = {Dot(at, eye.Place.X), Dot(at, eye.Place.Y), Dot(at, eye.Place.Z)};
      least = {std::min(least.X, seen.X), std::min(least.Y, seen.Y), std::min(least.Z, seen.Z)};
      most = {std::max(most.X, seen.X), std::max(most.Y, seen.Y), std::max(most.Z, seen.Z)};
    }
  const Vector3 middle = (least + most) / 2, span = most - least;
  eye.ParallelHeight = std::max(span.X, span.Y) * size / (size - 2 * margin);
  eye.Near = span.Length();
  eye.Far = eye.Near * 3;
  eye.Width = eye.Height = size;
  eye.Place.Origin =
      eye.Place.X * middle.X + eye.Place.Y * middle.Y + eye.Place.Z * (middle.Z - eye.Near * 2);
  return eye;
}

Image WithOutline(const Image& image, Color color, int width) {
  const int across = image.Width, down = image.Height;
  const auto alpha = [&](int x, int y) -> int {
    return x < 0 || y < 0 || x >= across || y >= down ? 0 : image.Pixels[(y * across + x) * 4 + 3];
  };
  // How much of each pixel the line covers. Each pixel of the model's edge adds a disc with a soft rim.
  std::vector<float> line(std::size_t(across) * down);
  for (int y = 0; y < down; ++y)
    for (int x = 0; x < across; ++x) {
      const int here = alpha(x, y);
      const bool inside = alpha(x - 1, y) && alpha(x + 1, y) && alpha(x, y - 1) && alpha(x, y + 1);
      if (here == 0 || (here == 255 && inside)) continue;
      const float reach = width - 1 + here / 255.0f;
      for (int v = std::max(0, y - width - 1); v <= std::min(down - 1, y + width + 1); ++v)
        for (int u = std::max(0, x - width - 1); u <= std::min(across - 1, x + width + 1); ++u) {
          const float away = std::hypot(float(u - x), float(v - y));
          float& covered = line[v * across + u];
          covered = std::max(covered, Clamp01(reach + 0.5f - away));
        }
    }
  Image result = image;
  const float paint[] = {color.R * 255, color.G * 255, color.B * 255};
  for (std::size_t i = 0; i < line.size(); ++i) {
    std::uint8_t* pixel = &result.Pixels[i * 4];
    const float front = pixel[3] / 255.0f, back = line[i] * color.A * (1 - front);
    if (back <= 0) continue;
    for (int k = 0; k < 3; ++k)
      pixel[k] = static_cast<std::uint8_t>((pixel[k] * front + paint[k] * back) / (front + back) + 0.5f);
    pixel[3] = static_cast<std::uint8_t>((front + back) * 255 + 0.5f);
  }
  return result;
}

}  // namespace engine::render
