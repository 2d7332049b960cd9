#pragma once

#include "engine/base/Bounds.h"

namespace ui {

// Turns points of the screen into points of the game's canvas.
class ICanvasHolder {
 public:
  virtual ~ICanvasHolder() = default;
  virtual engine::Rect GetRect() const = 0;  // all zeros without a canvas
  virtual engine::Vector3 GetPositionFromScreenPosition(engine::Vector3 position) const = 0;
};

}  // namespace ui
