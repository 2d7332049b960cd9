#pragma once

#include "engine/base/EnumNames.h"

namespace core::audio {

// What an item in the hand may sound like: the names of clips.
ENUM(ESoundFxType, None = 0, ShotRevolver = 1, ShotRifle = 2, ShotShotgun = 3, Thump = 4, ThumpSoft = 5)

}  // namespace core::audio
