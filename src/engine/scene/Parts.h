#pragma once

#include <string_view>

#include "engine/base/Quaternion.h"
#include "engine/base/Vector.h"

namespace engine::scene {

// Implemented by scripts whose shape has named parts that animations move. All values are relative to where
// the part rests.
class IParts {
 public:
  virtual ~IParts() = default;
  virtual int FindPart(std::string_view name) const = 0;  // -1 when there is none
  virtual void MovePart(int part, Vector3 offset, Quaternion turn, Vector3 scale) = 0;
};

}  // namespace engine::scene
