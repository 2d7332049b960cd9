#pragma once

#include "core/settings/IBuildSetting.h"
#include "engine/describe/Describe.h"

namespace core::settings {

struct BuildSettings {
  settings::BuildType BuildType{};
};
DESCRIBE(BuildSettings, BuildType)

class BuildSetting : public IBuildSetting {
 public:
  BuildSettings Data;

  settings::BuildType BuildType() const override { return Data.BuildType; }
};

}  // namespace core::settings
