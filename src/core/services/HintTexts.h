#pragma once

#include <string_view>

#include "engine/base/EnumNames.h"

namespace core {

ENUM(EHintType, ExpandInventory = 0, AddRequiredTool = 1, AddFuel = 2, EquipWeapon = 3)

// What the player is offered when something is missing.
struct HintTexts {
  std::string_view Message;  // {0} is the thing's name
  std::string_view ButtonText;

  static const HintTexts& GetTexts(EHintType type);
};

}  // namespace core
