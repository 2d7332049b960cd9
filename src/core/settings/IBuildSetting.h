#pragma once

#include "engine/base/EnumNames.h"

namespace core::settings {

ENUM(BuildType, Debug = 0, Release = 1)

// Whether developers' systems run along.
class IBuildSetting {
 public:
  virtual ~IBuildSetting() = default;
  virtual settings::BuildType BuildType() const = 0;
};

}  // namespace core::settings
