/*
 * Holds the outcome of one match as a plain record and describes its fields by name through
 * DESCRIBE.
 */
#pragma once

#include <map>
#include <string>

#include "engine/describe/Describe.h"

namespace core::profile {

ENUM(EGameResult, Defeat = -1, Lose = 0, Win = 1)
ENUM(ECombatEvent, FirstBlood = 0, DoubleKill = 1, Dominating = 2, UltraKill = 3, MonsterKill = 4,
     Rampage = 5)

// How a match against others ended, for the reports.
struct GameOverData {
  std::string MapName;
  int RewardXp = 0;
  int RewardCoins = 0;
  // Braces give 0, which is Lose, so a result that nobody has set reads as a lost match.
  EGameResult GameResult{};
  int Eliminations = 0;
  int PopularLevelSizeUpCount = 0;
  int PopularLevelSizeDownCount = 0;
  int PopularLevel = 0;
  int PlayerLevel = 0;
  std::map<ECombatEvent, int> CombatEvents;
  double MaxFps = 0;
  double AvgFps = 0;
  int RoundTime = 0;
  double Duration = 0;  // seconds
  int Score = 0;
  int Rank = 0;
};
// Repeats the struct's fields by hand: add a new field here too, or code that goes by the
// description will not see it.
DESCRIBE(GameOverData, MapName, RewardXp, RewardCoins, GameResult, Eliminations, PopularLevelSizeUpCount,
         PopularLevelSizeDownCount, PopularLevel, PlayerLevel, CombatEvents, MaxFps, AvgFps, RoundTime,
         Duration, Score, Rank)

}  // namespace core::profile
