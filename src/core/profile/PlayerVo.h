#pragma once

#include <string>

#include "engine/describe/Describe.h"

namespace core::profile {

ENUM(EMatchMode, Single = 0, VersusAi = 1)

// The player's profile, which is kept when a new game begins.
struct PlayerVo {
  int BestScore = 0;
  int Coins = 0;
  int Experience = 0;
  std::string LastMatchMode;  // the name of an EMatchMode
  std::string Name;
  int BattleCount = 0;
  int StartAppCount = 0;
  int InventorySlots = 0;
  int GasolineHintDisplayed = 0;
};
DESCRIBE(PlayerVo, BestScore, Coins, Experience, LastMatchMode, Name, BattleCount, StartAppCount,
         InventorySlots, GasolineHintDisplayed)

}  // namespace core::profile
