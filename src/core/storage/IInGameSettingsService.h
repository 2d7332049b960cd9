#pragma once

#include "core/settings/InGameSettingsVo.h"

namespace core {

class IInGameSettingsService {
 public:
  virtual ~IInGameSettingsService() = default;
  virtual void SaveSettings(const settings::InGameSettingsVo& settings) = 0;
  // Whoever changes it here changes it for everybody, but only until the game ends.
  virtual settings::InGameSettingsVo& Settings() = 0;
};

}  // namespace core
