#pragma once

#include "engine/base/Vector.h"

namespace ecs {
class GameEntity;
}

namespace game::items {

// Shows the stack that the player drags.
class IDragSlotHandler {
 public:
  virtual ~IDragSlotHandler() = default;
  virtual void DrawSlot(ecs::GameEntity& entity, engine::Vector3 position) = 0;  // on the canvas
  virtual void HideSlot() = 0;
};

}  // namespace game::items
