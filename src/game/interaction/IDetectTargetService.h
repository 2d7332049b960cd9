#pragma once

#include "engine/base/Vector.h"

namespace game::interaction {

// Finds whom the weapon in the player's hands would hurt, and makes that his target.
class IDetectTargetService {
 public:
  virtual ~IDetectTargetService() = default;
  virtual bool Detect(engine::Vector3 position, engine::Vector3 lookDirection) = 0;
  virtual void RemoveFocusing() = 0;
};

}  // namespace game::interaction
