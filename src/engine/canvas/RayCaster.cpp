/*
 * Tells which elements of one canvas lie at a point of the screen. Cast walks the arranged
 * elements backwards, so that the topmost comes first, and Covers undoes each one's placement to
 * test the point in its own units.
 */
#include "engine/canvas/RayCaster.h"

namespace engine::canvas {
namespace {

bool Covers(const Canvas::Shown& shown, Vector2 pixel) {
  if (shown.IsWindowed && !shown.Window.Contains(pixel)) return false;
  const Vector2 right = shown.Place.Right, down = shown.Place.Down, from = pixel - shown.Place.Origin;
  // The determinant of the placement. It is 0 when the element is squashed to a line or a point,
  // which nothing can hit and which would divide by zero below.
  const float size = right.X * down.Y - right.Y * down.X;
  if (size == 0) return false;
  const Vector2 own = {(from.X * down.Y - from.Y * down.X) / size,
                       (right.X * from.Y - right.Y * from.X) / size};
  return Rect{0, 0, shown.Width, shown.Height}.Contains(own);
}

}  // namespace

void RayCaster::Cast(Vector2 screenPosition, std::vector<Hit>& hits) const {
  auto* canvas = Owner().Get<Canvas>();
  if (!canvas || !canvas->Owner().IsActive()) return;
  const auto& shown = canvas->Arrange();
  const Vector2 pixel = {screenPosition.X, canvas->Height() * canvas->Scale() - screenPosition.Y};
  for (auto one = shown.rbegin(); one != shown.rend(); ++one)
    if (one->TakesTouches && Covers(*one, pixel)) hits.push_back({&one->Graphic->Owner(), screenPosition});
}

}  // namespace engine::canvas
