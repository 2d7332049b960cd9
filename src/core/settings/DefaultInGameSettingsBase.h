/*
 * Keeps one set of default settings and returns it by value, so each call makes a new copy.
 */
#pragma once

#include "core/settings/IDefaultInGameSettingsBase.h"

namespace core::settings {

class DefaultInGameSettingsBase : public IDefaultInGameSettingsBase {
 public:
  InGameSettingsVo Data;

  InGameSettingsVo GetDefaultSettings() const override { return Data; }
};

}  // namespace core::settings
