#pragma once

#include "engine/describe/Describe.h"

namespace core::settings {

// What the player can set while playing. It is stored in this form.
struct InGameSettingsVo {
  bool MusicEnabled = false;
  bool SoundFxEnabled = false;
  float MusicVolume = 0;
  float SoundFxVolume = 0;
  float CameraSensitivity = 0;

  bool operator==(const InGameSettingsVo&) const = default;
};
DESCRIBE(InGameSettingsVo, MusicEnabled, SoundFxEnabled, MusicVolume, SoundFxVolume, CameraSensitivity)

}  // namespace core::settings
