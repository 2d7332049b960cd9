#pragma once

#include <string>

#include "core/settings/MayMiss.h"

namespace core::settings {

ENUM(GameLogType, AddItemToContainer = 0, RemoveItemFromContainer, FailAddItem, ToolRequired, ExpandInventory,
     BalloonNoFuel, DealDamage = 6)

// A line at the edge of the screen that tells what has just happened.
struct GameLogVo {
  core::settings::GameLogType GameLogType{};
  std::string Pattern;  // "+{0} {1}"
  bool DisplayShadow = false;
  std::string LocalizationKey;
};
MAY_MISS(GameLogVo, DisplayShadow, LocalizationKey)
DESCRIBE(GameLogVo, GameLogType, Pattern, DisplayShadow, LocalizationKey)

}  // namespace core::settings
