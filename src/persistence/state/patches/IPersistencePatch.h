#pragma once

#include "engine/base/Version.h"

namespace persistence {

// Adds to a loaded world what the version that saved it did not have yet.
class IPersistencePatch {
 public:
  virtual ~IPersistencePatch() = default;
  virtual engine::Version Version() const = 0;  // the first that expects it
  virtual void ApplyPatch() = 0;
};

}  // namespace persistence
