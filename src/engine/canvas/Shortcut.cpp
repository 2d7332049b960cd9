/*
 * Carries the centre of an element's rectangle through the world and the canvas to the screen;
 * without a rectangle or a canvas there is no result.
 */
#include "engine/canvas/Shortcut.h"

namespace engine::canvas {

std::optional<Vector2> Shortcut::Middle() const {
  const auto* rectangle = Owner().Get<Rectangle>();
  const auto* canvas = Owner().GetAbove<Canvas>();
  if (!rectangle || !canvas) return {};
  const Vector2 middle = rectangle->Area().Center();
  const Vector3 point = Owner().ToWorld({middle.X, middle.Y, 0});
  return canvas->ToScreen({point.X, point.Y});
}

}  // namespace engine::canvas
