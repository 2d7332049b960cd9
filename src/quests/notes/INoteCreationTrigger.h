#pragma once

#include "engine/streams/Property.h"

namespace quests {

// A condition that must be satisfied before a note appears.
class INoteCreationTrigger {
 public:
  virtual ~INoteCreationTrigger() = default;
  virtual const engine::streams::Property<bool>& Satisfied() const = 0;
  virtual void Init() = 0;   // starts watching; fires at once if the condition holds already
  virtual void Clear() = 0;  // stops watching
};

}  // namespace quests
