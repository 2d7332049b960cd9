/*
 * Reads the canvas area and converts screen points through one held canvas reference.
 */
#include "ui/framework/CanvasHolder.h"

namespace ui {

engine::Rect CanvasHolder::GetRect() const {
  // A canvas without a Rectangle gives the same all-zero area as no canvas.
  const auto* rectangle = _canvas ? _canvas->Owner().Get<engine::canvas::Rectangle>() : nullptr;
  return rectangle ? rectangle->Area() : engine::Rect{};
}

engine::Vector3 CanvasHolder::GetPositionFromScreenPosition(engine::Vector3 position) const {
  const engine::Vector2 point = _canvas->FromScreen({position.X, position.Y});
  return {point.X, point.Y, 0};
}

}  // namespace ui
