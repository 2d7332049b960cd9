#pragma once

#include <string>

#include "engine/base/EnumNames.h"
#include "engine/base/Text.h"

namespace core {

// The player's switches. Each is kept as a flag, and is on until the player turns it off.
ENUM(PlayerPrefsKeys, MusicOn = 0, SoundFxOn = 1, VibrationOn = 2)

// The key that it is kept under: "musicon".
inline std::string Value(PlayerPrefsKeys key) {
  return engine::ToLower(engine::NameOf(key));
}

}  // namespace core
