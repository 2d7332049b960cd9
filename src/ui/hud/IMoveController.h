#pragma once

#include "engine/base/Vector.h"

namespace ui::hud {

// Where the player wants to walk.
class IMoveController {
 public:
  virtual ~IMoveController() = default;
  virtual engine::Vector2 Velocity() const = 0;  // at most 1 long; x to the right, y forward
  virtual void OnJumpComplete() = 0;
};

}  // namespace ui::hud
