#pragma once

#include "engine/base/Vector.h"

namespace game::items {

class IReviveDropContainerPositionCalculator {
 public:
  virtual ~IReviveDropContainerPositionCalculator() = default;
  // Where the dead player's belongings wait for him: far from the balloon, but not too far.
  virtual engine::Vector3 CalculatePosition() = 0;
};

}  // namespace game::items
