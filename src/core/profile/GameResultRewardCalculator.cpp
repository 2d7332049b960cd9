/*
 * Computes the rewards of a match from its counts and the coefficients in the settings.
 */
#include "core/profile/GameResultRewardCalculator.h"

#include "engine/base/Maths.h"

namespace core::profile {

using engine::RoundToInt;

int GameResultRewardCalculator::CalcXpReward(int playerLevel, int followerCount, int eliminations) const {
  const auto each = [&](const settings::RewardXpCoefficients& by) {
    // Rounds before the count multiplies it: with A 1, B 2, C 5 and level 3, one follower gives
    // 2.2, so 2, and ten give 20, not 22. C must not be 0.
    return RoundToInt(by.A + by.B * static_cast<float>(playerLevel) / by.C);
  };
  return followerCount * each(_rewards.XpForFollowersCoeffs()) +
         eliminations * each(_rewards.XpForEliminationsCoeffs());
}

int GameResultRewardCalculator::CalcCoinsReward(int followerCount, int eliminations) const {
  // Rounds once, after adding up, so fractions of a coin count together.
  return RoundToInt(_rewards.CoinsPerCapturedFollower() * static_cast<float>(followerCount) +
                    _rewards.CoinsPerElimination() * static_cast<float>(eliminations));
}

}  // namespace core::profile
