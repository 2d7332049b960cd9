#pragma once

#include "engine/base/Vector.h"

namespace game::world {

class ISpawnPointValidator {
 public:
  virtual ~ISpawnPointValidator() = default;
  virtual bool Validate(engine::Vector3 point) = 0;  // whether a creature can stand there
};

}  // namespace game::world
