#pragma once

#include "engine/base/Vector.h"

namespace ecs {
class GameEntity;
}

// The stack that hangs under the player's finger.
namespace signals {

struct SignalDragSlot {
  const ecs::GameEntity* Stack = nullptr;
  engine::Vector3 ScreenPosition;
};

struct SignalEndDragSlot {};

}  // namespace signals
