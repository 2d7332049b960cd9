#pragma once

#include "engine/base/Bounds.h"

namespace ui::markers {

// Calculates where a marker stands on the canvas. The rectangle of a marker is relative to its pivot.
struct ScreenPositionResult {
  engine::Vector2 Value;
  bool IsTargetFront = true;  // not behind the player's back
};

class IMarkerService {
 public:
  virtual ~IMarkerService() = default;
  virtual ScreenPositionResult GetMarkerScreenPosition(engine::Vector3 worldPosition) = 0;
  // Whether a marker that stands there is wholly on the screen.
  virtual bool IsScreenOverlayPoint(const engine::Rect& markerRect, engine::Vector2 screenPosition) const = 0;
  // The nearest place where it would be.
  virtual engine::Vector3 ClampScreenPoint(const engine::Rect& markerRect,
                                           engine::Vector3 screenPosition) const = 0;
};

}  // namespace ui::markers
