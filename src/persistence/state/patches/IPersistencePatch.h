#pragma once

#include "engine/base/Version.h"

namespace persistence {

// Gives the world of an older save what its version of the game did not know yet.
class IPersistencePatch {
 public:
  virtual ~IPersistencePatch() = default;
  virtual engine::Version Version() const = 0;  // the first that expects it
  virtual void ApplyPatch() = 0;
};

}  // namespace persistence
