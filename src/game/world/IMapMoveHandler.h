#pragma once

#include "engine/base/Vector.h"

namespace game::world {

// Moves one kind of object along with the ground. The balloon stays where it is, and the world moves under
// it.
class IMapMoveHandler {
 public:
  virtual ~IMapMoveHandler() = default;
  virtual void Move(engine::Vector3 velocity) = 0;  // by so much in this frame
};

}  // namespace game::world
