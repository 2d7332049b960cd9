#pragma once

#include "engine/base/Vector.h"

namespace core {

class IRandomProvider {
 public:
  virtual ~IRandomProvider() = default;
  virtual float Value() = 0;                           // in [0, 1]
  virtual int Range(int min, int max) = 0;             // without max; equal bounds give that number
  virtual float Range(float min, float max) = 0;       // both ends included
  virtual engine::Vector2 GetNormalizedVector2() = 0;  // any point of the unit circle, inside included
};

}  // namespace core
