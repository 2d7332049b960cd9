#pragma once

#include "engine/base/Vector.h"

namespace game::items {

class IReviveDropContainerPositionCalculator {
 public:
  virtual ~IReviveDropContainerPositionCalculator() = default;
  // Where the crate with the dead player's belongings stands: near the edge of the safe area.
  virtual engine::Vector3 CalculatePosition() = 0;
};

}  // namespace game::items
