#pragma once

#include "core/settings/InGameSettingsVo.h"

namespace core {

class IInGameSettingsService {
 public:
  virtual ~IInGameSettingsService() = default;
  virtual void SaveSettings(const settings::InGameSettingsVo& settings) = 0;
  // The settings in use. Changes take effect at once, and last until the game ends unless they are saved.
  virtual settings::InGameSettingsVo& Settings() = 0;
};

}  // namespace core
