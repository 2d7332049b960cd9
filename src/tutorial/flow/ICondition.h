#pragma once

#include "engine/streams/Property.h"

namespace tutorial {

// What a step or a flow waits for. Most conditions turn true once and stay true.
class ICondition {
 public:
  virtual ~ICondition() = default;
  virtual const engine::streams::Property<bool>& Satisfied() const = 0;
  virtual void Configure() = 0;  // begins to watch; may be satisfied at once
  virtual void Clear() = 0;      // stops watching
};

}  // namespace tutorial
