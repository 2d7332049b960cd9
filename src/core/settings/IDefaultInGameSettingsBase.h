#pragma once

#include "core/settings/InGameSettingsVo.h"

namespace core::settings {

class IDefaultInGameSettingsBase {
 public:
  virtual ~IDefaultInGameSettingsBase() = default;
  virtual InGameSettingsVo GetDefaultSettings() const = 0;  // a copy, to be changed at will
};

}  // namespace core::settings
