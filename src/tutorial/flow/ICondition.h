#pragma once

#include "engine/streams/Property.h"

namespace tutorial {

// What the tutorial waits for. It turns true once, and stays so.
class ICondition {
 public:
  virtual ~ICondition() = default;
  virtual const engine::streams::Property<bool>& Satisfied() const = 0;
  virtual void Configure() = 0;  // begins to watch; it may be satisfied at once
  virtual void Clear() = 0;      // watches no longer
};

}  // namespace tutorial
