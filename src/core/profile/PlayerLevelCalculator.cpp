/*
 * Turns experience points into a level and a fraction of that level, by thresholds from the
 * progression table.
 */
#include "core/profile/PlayerLevelCalculator.h"

#include <cmath>

#include "engine/base/Errors.h"
#include "engine/base/Maths.h"

namespace core::profile {

int PlayerLevelCalculator::CalcCurrentPlayerLevelByXp(int xp) const {
  const auto& levels = _progression.PlayerXpProgressions();
  if (levels.empty()) throw engine::Error("[PlayerLevelCalculator] There are no levels");
  // The first threshold above xp wins, so the table must ascend. With 100 and 300 for levels 1 and
  // 2, 150 xp is level 2.
  for (const auto& level : levels)
    if (xp < level.XpToNextLevel) return level.PlayerLevel;
  return levels.back().PlayerLevel;
}

int PlayerLevelCalculator::GetPlayerMinXpByLevel(int playerLevel) const {
  // A level starts at the threshold of the one before; the first has none and starts at 0.
  for (const auto& level : _progression.PlayerXpProgressions())
    if (level.PlayerLevel + 1 == playerLevel) return level.XpToNextLevel;
  return 0;
}

float PlayerLevelCalculator::CalcPlayerLevelProgress(int xp) const {
  const int level = CalcCurrentPlayerLevelByXp(xp);
  const int low = GetPlayerMinXpByLevel(level), steps = GetPlayerMinXpByLevel(level + 1) - low - 1;
  // Thresholds one point apart, such as 100 and 101, would otherwise divide by zero.
  if (steps == 0) return 0;
  const float progress = static_cast<float>(xp - low) / static_cast<float>(steps);
  return engine::RoundToEven((progress - std::trunc(progress)) * 100) / 100;
}

}  // namespace core::profile
