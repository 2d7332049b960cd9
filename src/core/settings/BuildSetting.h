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

  // What the settings file says, but always Debug in a program with debug systems.
  settings::BuildType BuildType() const override;
};

}  // namespace core::settings
