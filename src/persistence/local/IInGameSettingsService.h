#pragma once

#include "core/settings/InGameSettingsVo.h"

namespace persistence {

class IInGameSettingsService {
 public:
  virtual ~IInGameSettingsService() = default;
  virtual void SaveSettings(const core::settings::InGameSettingsVo& settings) = 0;
  // Whoever changes it here changes it for everybody, but only until the game ends.
  virtual core::settings::InGameSettingsVo& Settings() = 0;
};

}  // namespace persistence
