#pragma once

#include "engine/streams/Property.h"

namespace quests {

// Something that the player must have come to before a note appears.
class INoteCreationTrigger {
 public:
  virtual ~INoteCreationTrigger() = default;
  virtual const engine::streams::Property<bool>& Satisfied() const = 0;
  virtual void Init() = 0;   // begins to watch; what holds already is told at once
  virtual void Clear() = 0;  // watches no longer
};

}  // namespace quests
